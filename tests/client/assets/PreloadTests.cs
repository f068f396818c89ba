/*
 * Tests what is loaded ahead of use and how long it stays: atlases held by images, the counted
 * preload behind the loading bar, and views that open once their pictures are there. The loads
 * answer over several frames, so the tests step the screen.
 */
using GameData;

namespace Game.Tests;

public sealed class PreloadTests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose()
    {
        Loading.Instance.Abandon();
        screen.Dispose();
    }

    [Fact]
    public void AnAtlasStaysWhileAnImageShowsIt()
    {
        const string Digit = "new_z_zln_3";
        var atlases = AssetManager.AssetOfTPManager.Instance;
        var image = new SceneObject("Icon", typeof(RectTransform), typeof(UIImageRef)).AddComponent<Image>();
        ResourceManager.SetIconSprite(image, Digit);
        // Setting the same picture again must not count as a second use, or destroying the image
        // would not free the atlas.
        ResourceManager.SetIconSprite(image, Digit);
        atlases.ReleaseNoRef();
        Assert.Equal(Digit, atlases.GetSpriteRendererIfExist(Digit).Sprite.Name);

        EngineObject.DestroyNow(image.SceneObject);
        atlases.ReleaseNoRef();
        Assert.Null(atlases.GetSpriteRendererIfExist(Digit));
        Assert.Equal(Digit, atlases.GetSpriteRenderer(Digit + ".0").Sprite.Name);
    }

    [Fact]
    public void TheBarIsFullWhenAllKindsAreLoadedOrMissing()
    {
        var model = DataReader<AvatarModel>.DataList[0];
        var resources = LoadingRes.Instance;
        resources.ClearResourcesMap();
        resources.AddPreloadModelID(model.id);
        // No model has the id -1. It must still count as answered, or the bar would never reach
        // its total of 180.
        resources.AddPreloadModelID(-1);
        resources.AddPreloadFxID(0);
        resources.ExtractCityUiPrefab();
        resources.InitResourceCounter();
        Assert.Equal((2 * 50) + (4 * 20), LoadingRes.total_resource_num);

        resources.PreloadAllResource();
        screen.Player.WaitFor("all answers", () => LoadingRes.finish_resource_num == LoadingRes.total_resource_num);
        Assert.True(AssetManager.IsInPool(model.path));
        Assert.True(AssetManager.IsInPool(FileSystem.GetPathOfPrefab("TownUI")));
        Assert.True(screen.Shows("LoadingUI"));
        Assert.Single(screen.TakeErrors(), "此表  GameData.AvatarModel 没有包含为  key  -1  对应的数据");
    }

    [Fact]
    public void AnswersOfAGivenUpLoadDoNotFillTheNextBar()
    {
        var resources = LoadingRes.Instance;
        resources.ClearResourcesMap();
        resources.ExtractCityUiPrefab();
        resources.InitResourceCounter();
        resources.PreloadAllResource();
        // Starts the count anew while answers of the first load are still to come. The assets may
        // arrive in the pool, but the new count has to stay at 0.
        resources.InitResourceCounter();
        screen.Player.Step(30);
        Assert.True(AssetManager.IsInPool(FileSystem.GetPathOfPrefab("TownUI")));
        Assert.Equal(0, LoadingRes.finish_resource_num);
    }

    [Fact]
    public void AViewOpensWhereItsTableSaysOnceItsPicturesAreThere()
    {
        UIBase opened = null;
        UIManagerControl.Instance.OpenUI_Async("PageUI", view => opened = view);
        // The call returns before the view exists; the callback delivers it later.
        Assert.Null(opened);
        screen.Player.WaitFor("the view", () => opened != null);
        Assert.Equal(WidgetSystem.GetRoot(DataReader<UINameTable>.Get(UIID.GetID("PageUI")).parent), opened.Transform.Parent);
        Assert.False(screen.Shows("WaitUI") || screen.Shows("WaitingUI"));

        // An unknown name is reported at once as an error, and the callback must not be called.
        UIManagerControl.Instance.OpenUI_Async("Nowhere", _ => Assert.Fail("there is no such view"));
        Assert.Equal(["ui id is illegal, prefab name = Nowhere"], screen.TakeErrors());
    }
}
