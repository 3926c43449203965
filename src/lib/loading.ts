import $ from 'jquery';

/** Shows the loading indicator while something runs; it goes away however that ends. */
export async function whileLoading<T>(work: PromiseLike<T>): Promise<T> {
  $('.loading').showLoading();
  try {
    return await work;
  } finally {
    $('.loading').hideLoading();
  }
}
