using System.Collections.Concurrent;
using System.Net;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.FileProviders;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace Practice;

/// <summary>What clients fetch over HTTP: the server list and the notice of every channel, and the update files.</summary>
public sealed class WebSite : IHttpApplication<HttpContext>, IDisposable
{
    private readonly PracticeServer server;
    private readonly PhysicalFileProvider? files;
    private readonly ServiceProvider services = new ServiceCollection().AddLogging().BuildServiceProvider();
    private readonly KestrelServer http;

    public WebSite(PracticeServer server, int port, string? folder)
    {
        this.server = server;
        files = folder == null ? null : new PhysicalFileProvider(Path.GetFullPath(folder));
        var options = new KestrelServerOptions { ApplicationServices = services };
        options.Listen(IPAddress.Loopback, port);
        var sockets = new SocketTransportFactory(Options.Create(new SocketTransportOptions()), NullLoggerFactory.Instance);
        http = new KestrelServer(Options.Create(options), sockets, NullLoggerFactory.Instance);
    }

    /// <summary>Ends with a slash.</summary>
    public Uri Address { get; private set; } = null!;

    /// <summary>Change it before a client asks.</summary>
    public ServerList ServerList { get; } = new();

    public Notice Notice { get; set; } = new("欢迎来到九霄", """
        少侠，此处是练剑坪：服务器就在您自己的电脑上，随时可以进入江湖。

        · 首次登录只需起一个账号名，无需密码。
        · 键盘：W A S D 移动，K 攻击，J U I 技能，H 翻滚。按住画面拖动可转动视角。
        · 角色与进度保存在本机，下次登录继续。
        · 若连接中断，请确认服务器仍在运行，再回到登录界面重新进入。
        """);

    /// <summary>Pages by path ("/resPatch/config/1.json"). They go before the lists and the files.</summary>
    public ConcurrentDictionary<string, byte[]> Pages { get; } = new();

    /// <summary>Every request is turned away.</summary>
    public bool Down { get; set; }

    internal void Start()
    {
        http.StartAsync(this, CancellationToken.None).GetAwaiter().GetResult();
        Address = new Uri(http.Features.GetRequiredFeature<IServerAddressesFeature>().Addresses.Single() + "/");
    }

    public void Dispose()
    {
        http.Dispose();
        files?.Dispose();
        services.Dispose();
    }

    HttpContext IHttpApplication<HttpContext>.CreateContext(IFeatureCollection features) =>
        new DefaultHttpContext(features) { RequestServices = services };

    Task IHttpApplication<HttpContext>.ProcessRequestAsync(HttpContext context) => Answer(context.Request.Path).ExecuteAsync(context);

    void IHttpApplication<HttpContext>.DisposeContext(HttpContext context, Exception? exception)
    {
    }

    private IResult Answer(string path)
    {
        if (Down)
        {
            return Results.StatusCode(StatusCodes.Status503ServiceUnavailable);
        }

        if ((Pages.GetValueOrDefault(path) ?? OfEveryChannel(path)) is { } page)
        {
            return Results.Bytes(page, enableRangeProcessing: true);
        }

        if (files?.GetFileInfo(path) is { Exists: true, PhysicalPath: { } file })
        {
            return Results.File(file, enableRangeProcessing: true);
        }

        return Results.NotFound();
    }

    private byte[]? OfEveryChannel(string path) => path.Split('/') switch
    {
        ["", "server_list2", _, "server.json"] => ServerList.ToJson(server),
        ["", "server_list2", _, "notice.json"] => Notice.ToJson(),
        _ => null,
    };
}
