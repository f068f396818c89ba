using System.Net.Http.Headers;

namespace Game;

/// <summary>One asynchronous GET, for the whole file or for a range of it. An object serves one exchange.</summary>
public sealed class DownloadRequest
{
    public enum ErrorCode
    {
        None = 0,
        Unknow = 1,
        TimeOut = 2,
        IsInRequest = 3,
    }

    public delegate void GetResponseSuccessed(HttpResponseMessage res);
    public delegate void GetResponseFailed(ErrorCode error, Exception? ex);

    private static readonly HttpClient Http = new() { Timeout = System.Threading.Timeout.InfiniteTimeSpan };

    private readonly HttpRequestMessage request;
    private int isInRequest;

    public DownloadRequest(string url) => request = new HttpRequestMessage(HttpMethod.Get, url);

    /// <summary>Both offsets belong to the range.</summary>
    public DownloadRequest(string url, long start, long end) : this(url) => request.Headers.Range = new RangeHeaderValue(start, end);

    /// <summary>One of the callbacks runs, on a pool thread. The time-out is in milliseconds and ends with the answer's headers.</summary>
    public void BeginGetResponse(GetResponseSuccessed onGetResponse, GetResponseFailed onGetResponseFailed, int timeOut)
    {
        if (Interlocked.Exchange(ref isInRequest, 1) == 1)
        {
            Log.Error("当前请求正在使用中");
            onGetResponseFailed?.Invoke(ErrorCode.IsInRequest, null);
            return;
        }
        Task.Run(async () =>
        {
            using var cancel = new CancellationTokenSource(timeOut);
            try
            {
                var response = await Http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancel.Token);
                response.EnsureSuccessStatusCode();
                onGetResponse?.Invoke(response);
            }
            catch (Exception e)
            {
                var error = cancel.IsCancellationRequested ? ErrorCode.TimeOut : ErrorCode.Unknow;
                Log.Error($"download error:{error} ex:{e}");
                onGetResponseFailed?.Invoke(error, e);
            }
        });
    }
}
