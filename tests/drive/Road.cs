using Engine;
using Play;

namespace Drive;

/// <summary>The road that is played, one step after another. Each step leaves a picture.</summary>
internal sealed class Road(Person player, EngineHost host, ScreenWatch screen)
{
    private int pictures;

    public void Play()
    {
        Launch();
    }

    private void Launch()
    {
        player.WaitFor("the first view", () => player.Find("PreloadingUI") is not null);
        player.Step(10);
        Take("launch");
    }

    private void Take(string name) => screen.Take(host, $"{++pictures:00}-{name}");
}
