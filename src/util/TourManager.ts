import $ from 'jquery';
import { t } from '@/lib/phrases';
import { phone } from '@/platform/phone';
import slides from '@/templates/tour.html?template';
import { AnalyticsManager } from '@/util/AnalyticsManager';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';

const fadeTime = 800;
const none = 0;
const forward = 1;
const back = 2;

/**
 * The tour at the first start of the phone app: four slides over the page where people choose how to sign up. People
 * swipe through it or skip it.
 */
export const Tour = {
  totalSlides: 0,
  currentSlide: 1,
  currentSlideClass: 'current-slide',
  slideID: '#slide0',
  screenWidth: 0,
  halfScreenWidth: 0,
  /** The horizontal position of the texts when the current slide is at rest, in pixels. */
  textSliderX: 0,
  /** The horizontal position of the texts while a finger drags them, in pixels. */
  newTextSliderX: 0,
  /** The distance by which each touch event moves the texts, in pixels. */
  xChangeFactor: 3,
  fingerDown: false,
  lastPosition: undefined as number | undefined,
  slideDirection: none,
  doSlideChange: false,

  show(): void {
    Tour.init();
    if (DeviceDetectionManager.isIosApp()) phone().statusBar?.hide();
    $('.tour').hide().prop('hidden', false).fadeIn(fadeTime);
    $('.register').prop('inert', true);
    AnalyticsManager.event('tour', 'init', '');
  },

  remove(): void {
    $('.tour').remove();
  },

  /** Closes the tour, stores that people have seen it, and shows the sign-up buttons. */
  closeTour(): false {
    localStorage.setItem('tour', 'true');
    $('.tour').fadeOut(fadeTime, Tour.remove);
    $('.register').prop('inert', false).hide().fadeIn(fadeTime);
    if (DeviceDetectionManager.isIosApp()) phone().statusBar?.show();
    return false;
  },

  init(): void {
    Tour.totalSlides = $('.slider li').length;
    Tour.currentSlide = 1;
    Tour.textSliderX = 0;
    Tour.newTextSliderX = 0;
    Tour.slideDirection = none;
    Tour.doSlideChange = false;
    Tour.screenWidth = Tour.width();
    Tour.halfScreenWidth = Math.floor(Tour.screenWidth / 2);
    $('.text-slider').html(slides()).add('.slider').hide().fadeIn(fadeTime);
    $('.tour')
      .off('.tour')
      .on('touchstart.tour', Tour.userFingerDown)
      .on('touchmove.tour', Tour.userSwipe)
      .on('touchend.tour touchcancel.tour', Tour.userFingerUp)
      .on('click.tour', '.cta-slider', Tour.closeTour);
  },

  width: (): number => DeviceDetectionManager.windowWidth(),

  userFingerDown(): void {
    Tour.fingerDown = true;
    // The next move must not be measured from the end of the previous gesture.
    Tour.lastPosition = undefined;
  },

  userSwipe(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    if (!Tour.fingerDown) return;
    const x = (event.originalEvent as TouchEvent).touches[0]!.pageX;
    if (Tour.lastPosition !== undefined) {
      const goesRight = x > Tour.lastPosition;
      Tour.slideDirection = goesRight ? back : forward;
      Tour.doSlideChange ||= goesRight ? x > Tour.halfScreenWidth : x < Tour.halfScreenWidth;
      Tour.newTextSliderX += goesRight ? Tour.xChangeFactor : -Tour.xChangeFactor;
      $('.text-slider').removeClass('animate');
      moveText(Tour.newTextSliderX);
    }
    Tour.lastPosition = x;
  },

  userFingerUp(): void {
    Tour.fingerDown = false;
    $('.text-slider').addClass('animate');
    const { doSlideChange, slideDirection, currentSlide, totalSlides } = Tour;
    Tour.doSlideChange = false;
    Tour.slideDirection = none;
    if (doSlideChange && slideDirection === forward) {
      if (currentSlide === totalSlides) {
        Tour.closeTour();
        return;
      }
      Tour.changeSlide(1);
    } else if (doSlideChange && slideDirection === back && currentSlide > 1) {
      Tour.changeSlide(0);
    }
    Tour.textSliderX = (Tour.currentSlide - 1) * -Tour.screenWidth;
    Tour.newTextSliderX = Tour.textSliderX;
    moveText(Tour.textSliderX);
  },

  /** Shows the previous slide (0) or the next one (1). */
  changeSlide(direction: 0 | 1): void {
    const left = $(Tour.slideID + Tour.currentSlide);
    Tour.currentSlide += direction === 0 ? -1 : 1;
    const shown = $(Tour.slideID + Tour.currentSlide).show();
    left.fadeOut(500, () => {
      left.removeClass(Tour.currentSlideClass);
      shown.addClass(Tour.currentSlideClass);
    });
    const isLast = Tour.currentSlide === Tour.totalSlides;
    $('.cta-slider')
      .toggleClass('negative', isLast)
      .text(isLast ? t('register.start') : t('register.skip'));
    Tour.updateBullets();
  },

  updateBullets(): void {
    $('.bullets li')
      .removeClass('active')
      .eq(Tour.currentSlide - 1)
      .addClass('active');
  },
};

function moveText(x: number): void {
  $('.text-slider').css('transform', `translateX(${x}px)`);
}
