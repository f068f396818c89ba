/*
 * Tests two exports made from assets: the table that leads from a file name to its path, and the
 * list of atlases each view template needs beforehand. The first runs on empty files in a
 * temporary folder, since only names and places matter to it; the second needs the real content of
 * a GameScreen.
 */
namespace Game.Tests;

public sealed class ExportTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("export").FullName;
    /// <summary>
    /// PathSystem.DataPath is static, so the former value is kept and put back for other tests.
    /// </summary>
    private readonly string dataPath = PathSystem.DataPath;

    public void Dispose()
    {
        PathSystem.DataPath = dataPath;
        Directory.Delete(folder, true);
    }

    [Fact]
    public void TheNameTableComesFromTheAssetFolders()
    {
        PathSystem.DataPath = folder + "/Assets";
        foreach (var file in new[]
        {
            "Resources/Reserved/Shared.prefab", "Resources/UGUI/Prefabs/bag/BagUI.prefab", "Resources/UGUI/Prefabs/bag/BagUI.prefab.meta",
            "Resources/UGUI/Prefabs/Shared.prefab", "Resources/UGUI/PrefabSpine2d/glow.prefab", "Resources/UGUI/Res/Textures/Sky.png",
            "Resources/UGUI/Res/TPAtlas/Bag_pb.prefab", "Resources/UGUI/Res/TPAtlas/hud_pb.prefab", "Src[UGUI]/Res/Bag/i_sword.png",
            "Resources/Shader/ShaderPrefab/Blur.prefab", "Resources/Scenes/s001.prefab", "Resources/Scenes/old.prefab", "Resources/Audio/click.wav",
            "Resources/Actor/Controllers/hero.controller",
        })
        {
            var path = Path.Combine(folder, "Assets", file);
            Directory.CreateDirectory(Path.GetDirectoryName(path));
            File.WriteAllText(path, "");
        }

        var table = folder + "/table.json";
        ResourceMap2File.ExportJSON_ResourceMap(table);

        // "Shared.prefab" exists twice, and the one in Reserved wins. The .meta file and
        // "old.prefab" get no entry. A picture under Src[UGUI] leads to its folder in small
        // letters, "bag", and the atlases are also listed together under UiAtlas_KEY.
        var expected = new Dictionary<string, string>
        {
            ["Shared.prefab"] = "Reserved/Shared",
            ["BagUI.prefab"] = "UGUI/Prefabs/bag/BagUI",
            ["glow.sp"] = "UGUI/PrefabSpine2d/glow",
            ["Sky"] = "UGUI/Res/Textures/Sky",
            ["i_sword"] = "bag",
            ["bag_pb"] = "UGUI/Res/TPAtlas/Bag_pb",
            ["hud_pb"] = "UGUI/Res/TPAtlas/hud_pb",
            ["UiAtlas_KEY"] = "bag;hud;",
            ["shared"] = "Reserved/Shared",
            ["Blur.shader"] = "Shader/ShaderPrefab/Blur",
            ["s001.prefab"] = "Scenes/s001",
            ["click.wav"] = "Audio/click",
            ["hero.controller"] = "Actor/Controllers/hero",
        };
        // Both sides are sorted, as the order of the entries does not matter.
        Assert.Equal(expected.OrderBy(e => e.Key), Utils.ReadFromJson(table).ToDictionary(e => e.Key, e => (string)e.Value).OrderBy(e => e.Key));
    }

    /// <summary>Pictures that stand in a template itself are named as mistakes; the builder takes care of them.</summary>
    [Fact]
    public void PicturesInTemplatesAreNamedWithTheirAtlas()
    {
        using var screen = new GameScreen();

        var found = PreloadUIBase2File.GetAllResources();

        Assert.Equal("", found["AccountUI"]);
        // Splits each error into the atlas and the template's name. An error of any other form has
        // no second part and makes the test fail.
        var pictures = screen.TakeErrors().Select(error => error.Split("_atlas, gameobject = ")).ToList();
        Assert.Contains(pictures, picture => picture[1] == "AccountUI");
        Assert.All(pictures, picture => Assert.Contains(picture[0], PreloadUIBaseSystem.GetPreloads(picture[1])));
    }
}
