using Engine;
using GameData;
using Records;

namespace ContentBuilder;

/// <summary>A text of the game by its id: what the game's own component of this name shows, for pictures of views without the game.</summary>
internal sealed class TextCustom : Text
{
    private static readonly Lazy<Dictionary<int, string>> Texts = new(Read);

    [Saved] private int _TextId = 0;

    protected override void Start()
    {
        base.Start();
        Content = Texts.Value.GetValueOrDefault(_TextId, "").Replace("\\n", "\n");
    }

    private static Dictionary<int, string> Read()
    {
        var file = AssetBundle.Find<TextAsset>(AssetPaths.Tables + nameof(ChineseData))!;
        return RecordCodec.Decode<ChineseData_ARRAY>(file.Bytes).items.DistinctBy(text => text.id).ToDictionary(text => text.id, text => text.content);
    }
}
