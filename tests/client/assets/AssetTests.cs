/*
 * Loads, releases and pools assets out of small bundles that BundleFixture builds. Each test adds
 * its bundles, calls Start and only then loads. Queued work goes on only while the host is
 * stepped, so the tests step before they look at answers or at what was unloaded.
 */
namespace Game.Tests;

public sealed class AssetTests : IDisposable
{
    private const string Hero = "Actor/Prefabs/Hero";
    private const string Sword = "Actor/Prefabs/Sword";

    private readonly BundleFixture content = new();

    public void Dispose() => content.Dispose();

    private static AssetBundleLoader Loader => AssetBundleLoader.Instance;

    [Fact]
    public void AHundredLoadsAndReleasesLeaveNothingBehind()
    {
        // The sword lies in a bundle that the hero's bundle needs, so holding the hero must hold
        // the sword's bundle as well.
        content.Add("shared.vbnd", [], Sword).Add("hero.vbnd", ["shared.vbnd"], Hero).Start();
        var answers = 0;
        for (var i = 0; i < 100; i++)
        {
            Assert.IsType<SceneObject>(AssetLoader.LoadAssetNow(Hero, typeof(SceneObject)));
            AssetLoader.LoadAsset(Hero, typeof(SceneObject), asset => answers += asset != null ? 1 : 0);
            AssetLoader.LoadAsset(Sword, typeof(SceneObject), asset => answers += asset != null ? 1 : 0);
            Assert.True(content.Host.StepUntil(() => answers == 2 * (i + 1)));
            // The hero was loaded twice, at once and through the queue. The sword has its own load
            // and one for each load of the hero: 1 + 2 = 3.
            Assert.Equal(2, Loader.GetLoadedReferenceCount(Hero));
            Assert.Equal(3, Loader.GetLoadedReferenceCount(Sword));

            // Two releases for the hero and one for the sword match the three loads, whichever way
            // each was made.
            AssetLoader.SyncUnloadAsset(Hero);
            AssetLoader.UnloadAsset(Hero, null);
            AssetLoader.UnloadAsset(Sword, null);
            content.Host.StepSeconds(0.1f);
            Assert.False(Loader.IsLoaded(Hero) || Loader.IsLoaded(Sword));
            Assert.Equal(0, Loader.GetLoadedReferenceCount(Sword));
        }
        Complaints.None(content.Errors);
    }

    [Fact]
    public void WhatIsMissingOrDamagedIsNamedAndTheGameGoesOn()
    {
        content.Add("hero.vbnd", [], Hero).Add("cut.vbnd", [], Sword).Start();
        // Done after Start, so the map still names both bundles and the failure shows only when
        // they are loaded.
        File.Delete(content.BundlePath("hero.vbnd"));
        File.WriteAllBytes(content.BundlePath("cut.vbnd"), new byte[] { 1, 2, 3 });

        Assert.Null(AssetLoader.LoadAssetNow(Hero, typeof(SceneObject)));
        Assert.Null(AssetLoader.LoadAssetNow(Sword, typeof(SceneObject)));
        Assert.Null(AssetLoader.LoadAssetNow("No/Such", typeof(SceneObject)));
        var answered = false;
        // A queued load that fails must answer too, with null, or its caller would wait forever.
        AssetLoader.LoadAsset(Sword, typeof(SceneObject), asset => answered = asset == null);

        Assert.True(content.Host.StepUntil(() => answered));
        Assert.Contains("无法加载 hero.vbnd", content.Errors);
        Assert.Contains("无法加载 cut.vbnd", content.Errors);
        Assert.Contains("找不到 Assets/Resources/No/Such", content.Errors);
    }

    [Fact]
    public void CachedAssetsStayWhileAnObjectUsesThem()
    {
        content.Add("views.vbnd", [], "UGUI/Prefabs/ShopUI").Start();
        var view = ResourceManager.GetInstantiate2Prefab("ShopUI");
        // The view still uses its template, so it has to survive this release and go only with the
        // one after the view is destroyed.
        AssetManager.ReleaseNoRef(true);
        Assert.True(AssetManager.IsInPool("UGUI/Prefabs/ShopUI"));

        EngineObject.DestroyNow(view);
        AssetManager.ReleaseNoRef(true);
        Assert.False(AssetManager.IsInPool("UGUI/Prefabs/ShopUI"));
        Complaints.None(content.Errors);
    }

    [Fact]
    public void ThePoolKeepsThreeCopiesAndHonoursAnEarlyReturn()
    {
        content.Add("hero.vbnd", [], Hero).Start();
        var pool = new ObjectPool();
        var called = false;
        // Get returns an object before the asset is there. Giving it back that early must cancel
        // the callback.
        var loading = pool.Get(Hero, _ => called = true);
        pool.PoolRecycle(loading);
        content.Host.StepSeconds(0.2f);
        Assert.False(called);
        var reused = pool.Get(Hero);
        Assert.Equal("pooled_" + Hero, reused.Name);

        // Three new copies and the reused one make four. After all are returned three are left,
        // and the one too many is destroyed, which makes it equal to null.
        var copies = Enumerable.Range(0, 3).Select(_ => pool.Get(Hero)).Append(reused).ToList();
        copies.ForEach(pool.PoolRecycle);
        // Returning the same copy twice must not give it a second place in the pool.
        pool.PoolRecycle(copies[0]);
        content.Host.StepSeconds(0.1f);
        Assert.Equal(3, copies.Count(copy => copy != null));

        // The callback returns the copy, so the next Get can hand it to somebody else. The later
        // PoolRecycle comes from an owner who no longer has it and must change nothing.
        var first = pool.Get(Hero, copy => pool.PoolRecycle(copy!));
        pool.Get(Hero)!.SetActive(true);
        pool.PoolRecycle(first);
        Assert.Single(copies, copy => copy && copy.ActiveSelf); // whoever has it now keeps it
        pool.Clear();
        Complaints.None(content.Errors);
    }
}
