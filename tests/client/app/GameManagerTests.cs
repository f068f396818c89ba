/*
 * Checks settings and messages that belong to the whole client: missing bundles, the figures shown
 * to developers, the graphics quality and the saved settings. A GameScreen runs behind each test,
 * while the tests mostly call the managers directly and read their static state. Because that
 * state outlives a test, Dispose and the last lines of some tests put values back.
 */
using GameData;

namespace Game.Tests;

public sealed class GameManagerTests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose()
    {
        SystemConfig.IsDebugInfoOn = ClientGMManager.IsForDevelopers = false;
        // The list of missing files is written to the working directory, so it is deleted here to
        // keep one test's lines out of the next.
        File.Delete("MissingFiles.txt");
        screen.Dispose();
    }

    [Fact]
    public void AMissingBundleIsToldOnce()
    {
        var game = GameManager.Instance;
        game.ExtendFiles = ["b.vbnd", "a.vbnd"];
        // Only bundles named in ExtendFiles are told: "core.vbnd" is left out, and the second
        // "b.vbnd" adds no line. The file keeps the order of the failures, not that of the list.
        foreach (var bundle in new[] { "b.vbnd", "core.vbnd", "a.vbnd", "b.vbnd" })
        {
            game.OnAssetBundleLoadFailed(bundle);
        }
        Assert.Equal(["b.vbnd", "a.vbnd"], File.ReadAllLines("MissingFiles.txt"));
        screen.Player.Step(12);
        Assert.True(screen.Player.Sees("b.vbnd"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void FiveFingersShowDevelopersTheFigures(bool isDeveloper)
    {
        ClientGMManager.IsForDevelopers = isDeveloper;
        for (var i = 0; i < 5; i++)
        {
            Input.SetTouch(i, new Vector2(i, 0), TouchPhase.Began);
        }
        // The fingers must stay down: after 70 steps nothing shows yet, after 80 the figures do,
        // and only for a developer.
        screen.Player.Step(70);
        Assert.False(SystemConfig.IsDebugInfoOn);
        screen.Player.Step(10);
        Assert.Equal(isDeveloper, SystemConfig.IsDebugInfoOn);
    }

    /// <summary>
    /// With the choice on, the chosen level is kept, 1000 or 250. With it off, 300 gives way to
    /// 200, and that is also the level stored.
    /// </summary>
    [Theory]
    [InlineData(true, 1000, 1000, 1000, 300, true)]
    [InlineData(true, 250, 250, 50, 250, false)]
    [InlineData(false, 300, 200, 10, 200, false)]
    public void TheQualityThatAppliesIsKept(bool isChoiceOn, int chosen, int kept, int particles, int shader, bool hasSceneEffects)
    {
        Tables.Fill(new SysConfig { id = SysConfigID.LODLevel });
        SystemConfig.IsPostProcessOn = isChoiceOn;
        var effects = new SceneObject("SceneFX");
        GameLevelManager.SetGameQuality(chosen, true);
        Assert.Equal((kept, kept), (GameLevelManager.GameLevelVariable.LODLEVEL, LocalStorage.GetInt(SettingManager.QualityOfLODName)));
        Assert.Equal((particles, shader), (GameLevelManager.GameLevelVariable.FXMaxParticles, RenderQuality.MaximumShaderLevel));
        Assert.Equal((hasSceneEffects, false), (effects.ActiveSelf, GameLevelManager.IsRealTimeShadowOn()));
        // Both values are static, so the test leaves the choice on and the quality at its highest
        // level.
        SystemConfig.IsPostProcessOn = true;
        GameLevelManager.SetGameQuality(GameLevelManager.LODLevel.Excellent, true);
    }

    [Fact]
    public void SettingsOfThePlayerCountMoreThanThoseOfTheBuild()
    {
        // Each of the 17 settings gets a row, and only the one for post-processing is 1 in the
        // build's column.
        Tables.Fill(Enumerable.Range(1, 17).Select(id => new SysConfig { id = id, editor_release = id == SysConfigID.IsPostProcessOn ? 1 : 0 }).ToArray());
        LocalStorage.SetInt(SettingManager.ResolutionWidthName, 1024);
        LocalStorage.SetInt(SettingManager.IsHeadInfoOnName, 2);
        LocalStorage.SetInt(SettingManager.PeopleNumName, -5);
        SystemConfig.Init();
        // A stored width of 1024 isn't taken over and 1280 applies, while the 960 saved further
        // down is accepted. A stored number of people of -5 becomes 0.
        Assert.Equal((true, true, 1280), (SystemConfig.IsPostProcessOn, SystemConfig.IsReleaseResourceOn, SystemConfig.RESOLUTION_WIDTH));
        Assert.Equal((false, 0), (SystemConfig.IsHeadInfoOn, GameLevelManager.GameLevelVariable.PeopleNum));

        SystemConfig.IsHeadInfoOn = true;
        SystemConfig.RESOLUTION_WIDTH = 960;
        SettingManager.Instance.SaveSetting();
        // The width in memory is changed after saving, so the 960 read back can only come from the
        // storage.
        SystemConfig.RESOLUTION_WIDTH = 1280;
        SystemConfig.Init();
        Assert.Equal((true, 960), (SystemConfig.IsHeadInfoOn, SystemConfig.RESOLUTION_WIDTH));
        SystemConfig.RESOLUTION_WIDTH = 1280;
        GameLevelManager.GameLevelVariable.PeopleNum = SettingManager.DEFAULT_PEOPLE_NUM;
    }
}
