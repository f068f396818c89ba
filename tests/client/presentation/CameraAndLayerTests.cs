using GameData;

namespace Game.Tests;

public sealed class CameraAndLayerTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose() => host.Dispose();

    [Fact]
    public void EffectsKeepTheirLayerWhenTheirCarrierMoves()
    {
        var (fx, npc, ui) = (LayerSystem.NameToLayer("FX"), LayerSystem.NameToLayer("NPC"), LayerSystem.NameToLayer("UI"));
        var actor = new SceneObject("actor");
        var flame = Below(actor, fx);
        var spark = Below(flame, 0);

        LayerSystem.SetGameObjectLayer(actor, npc, LayerSystem.IgnoreLayerType.FX);
        Assert.Equal((npc, fx, npc), (actor.Layer, flame.Layer, spark.Layer));

        LayerSystem.SetGameObjectLayer(actor, "no such layer", LayerSystem.IgnoreLayerType.None);
        Assert.Equal(npc, actor.Layer);

        LayerSystem.SetGameObjectLayer(actor, ui, LayerSystem.IgnoreLayerType.None);
        Assert.Equal(ui, flame.Layer);
    }

    [Theory]
    [InlineData(1, 2, 3, "LayerB")]
    [InlineData(1, 2, 4, "Default")]
    [InlineData(1, 2, 5, "Default")]
    [InlineData(9, 2, 3, "Default")]
    public void TheTablesSayWhomAFighterBumpsInto(int camp, int kind, int state, string layer)
    {
        Tables.Fill(new ZhenYingZu { Id = 1, Group = 7 });
        Tables.Fill(new ShiTiPengZhuangBiao { id = 723, layer = 2 }, new ShiTiPengZhuangBiao { id = 724, layer = 10 });

        Assert.Equal(layer, LayerSystem.GetGameObjectLayerName(camp, kind, state));
    }

    [Fact]
    public void AStoryDrawsEverythingButTheWorldOverIt()
    {
        _ = new SceneObject("MainCamera", typeof(Camera));
        CamerasMgr.MainCameraRoot = null;
        CamerasMgr.InitMainCamera();
        var main = CamerasMgr.CameraMain;
        CamerasMgr.SetCameraToStoryboard(false);
        Assert.Null(CamerasMgr.MainCameraRoot.Find("Camera2Storyboard"));

        CamerasMgr.SetCameraToStoryboard(true);
        var story = CamerasMgr.Camera2Storyboard;
        var world = LayerSystem.GetMask("Default", "SmallThings"); // walls and grass, which grows before and behind them
        Assert.Equal((world, ~world, true), (main.CullingMask, story.CullingMask, story.Enabled));
        Assert.True(story.Depth > main.Depth);

        CamerasMgr.SetCameraToStoryboard(false);
        Assert.Equal((-1, false), (main.CullingMask, story.Enabled));
    }

    [Fact]
    public void BackgroundsStandBehindTheModelsOfViews()
    {
        _ = new SceneObject("MainCamera", typeof(Camera));
        CamerasMgr.MainCameraRoot = null;
        CamerasMgr.InitMainCamera();
        var source = new SceneObject("Paper", typeof(RectTransform)).AddComponent<RawImage>();
        source.SceneObject.AddComponent<RTSyncBackground>();
        var (first, second) = (new Texture(1, 1, [1, 2, 3, 255]), new Texture(1, 1, [4, 5, 6, 255]));
        source.Texture = first;
        host.Step(0.1f);
        var canvas = CamerasMgr.Camera2RTCommon.Transform.Find("RTCanvas")!;
        Assert.Same(first, canvas.Find("Paper")!.GetComponent<RawImage>()!.Texture);
        source.Texture = second;
        host.Step(0.1f);
        Assert.Same(second, canvas.Find("Paper")!.GetComponent<RawImage>()!.Texture);
        source.SceneObject.SetActive(false);
        host.Step(0.1f);
        Assert.Null(canvas.Find("Paper"));
    }

    private static SceneObject Below(SceneObject parent, int layer)
    {
        var child = new SceneObject("child") { Layer = layer };
        child.Transform.SetParent(parent.Transform, false);
        return child;
    }
}
