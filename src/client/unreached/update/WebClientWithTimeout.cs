/*
 * Couples a TimeoutTimer to the events of WebClient: DownloadFileAsyncWithTimeout starts the
 * transfer and the timer, each progress event resets the timer, and its TimeOver event cancels the
 * transfer, while GetWebRequest puts the same limit on the request.
 */
using System.ComponentModel;
using System.Net;

namespace Game;

#pragma warning disable SYSLIB0014 // Its callers want a web client, old as that is.
/// <summary>Downloads into a file and gives up when no progress has been reported for a while, however long the whole may take.</summary>
[DesignerCategory("")]
public class WebClientWithTimeout : WebClient
{
    private const int DefaultTimeout = 10;

    private TimeoutTimer _timer;
    private int _timeOut = DefaultTimeout;

    /// <summary>In seconds.</summary>
    public int Timeout
    {
        get => _timeOut;
        // Zero or a negative value gives 10.
        set => _timeOut = value < 1 ? DefaultTimeout : value;
    }

    public void DownloadFileAsyncWithTimeout(Uri address, string fileName, object userToken)
    {
        // Timer and handlers are set up once; a second download on this object reuses them instead
        // of subscribing twice.
        if (_timer == null)
        {
            _timer = new TimeoutTimer(this) { Timeout = _timeOut };
            _timer.TimeOver += _timer_TimeOver;
            DownloadProgressChanged += CNNWebClient_DownloadProgressChanged;
        }
        DownloadFileAsync(address, fileName, userToken);
        _timer.Start();
    }

    protected override WebRequest GetWebRequest(Uri address)
    {
        var request = base.GetWebRequest(address);
        request.Proxy = null;
        // The field counts seconds, the request milliseconds: 10 becomes 10000.
        request.Timeout = _timeOut * 1000;
        if (request is HttpWebRequest http)
        {
            http.ReadWriteTimeout = _timeOut * 1000;
        }

        return request;
    }

    private void CNNWebClient_DownloadProgressChanged(object sender, DownloadProgressChangedEventArgs e) => _timer.Reset();

    private void _timer_TimeOver(object userdata) => CancelAsync();
}
