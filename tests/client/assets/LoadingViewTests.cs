/*
 * Opens the loading view as after a login and as on a later change of scene, and checks picture,
 * texts and progress.
 */
namespace Game.Tests;

public sealed class LoadingViewTests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose()
    {
        // The entity is static state that a test sets, so it is cleared for the next one.
        EntityWorld.Instance.EntSelf = null;
        screen.Dispose();
    }

    [Fact]
    public void AfterTheLoginItPromptsAndLaterItHints()
    {
        var player = screen.Player;
        LoadingUIView.IsFromLogin = true;
        LoadingUIView.Open(true);
        player.Step();
        Assert.Equal(("load_login", true), (PictureName, player.Find("PromptDesc") is not null));
        LoadingUIView.Close();

        EntityWorld.Instance.EntSelf = new EntitySelf { Lv = 10 };
        LoadingUIView.Open(false);
        player.Step();
        Assert.False(LoadingUIView.IsFromLogin);
        Assert.Null(player.Find("PromptDesc"));
        Assert.True(player.Sees("Tips:"));

        // The bar moves towards its goal step by step: after two steps it shows 10%, not 50%. The
        // full value is shown at once, without a step.
        LoadingUIView.SetProgressInSmooth(0.5f);
        player.Step(2);
        Assert.True(player.Sees("10%"));
        LoadingUIView.SetProgressInSmooth(1);
        Assert.True(player.Sees("100%"));
        Assert.True(GuideManager.Instance.out_system_lock);
        LoadingUIView.Close();
        Assert.False(GuideManager.Instance.out_system_lock);
    }

    private static string PictureName => Path.GetFileName(LoadingUIView.Instance.FindComponent<RawImage>("RawImage").Texture.Name);
}
