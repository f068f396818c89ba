using System.Reflection;
using System.Text.RegularExpressions;
using GameData;
using Practice;

namespace Game.Tests.Content;

/// <summary>Holds the game's own tables against what the code expects of them.</summary>
public partial class GameTablesTests
{
    private readonly GameContent content = new();

    [Fact]
    public void HaveEverySettingThatTheCodeReads()
    {
        var read = Directory.EnumerateFiles(Path.Combine(Checkout.Root, "src"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Setting().Matches(File.ReadAllText(file)))
            .Select(found => found.Groups[1].Value + found.Groups[2].Value)
            .Distinct();
        Assert.DoesNotContain(read, name => content.Row<GlobalParams>(name) == null);
    }

    [Fact]
    public void HaveARowForEveryFeature()
    {
        var features = typeof(SystemID).GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.IsLiteral);
        Assert.Empty(features.Where(field => content.Row<SystemOpen>(field.GetRawConstantValue()) == null).Select(field => field.Name));
    }

    [Fact]
    public void HaveWhatItemsReferTo()
    {
        Assert.Empty(content.All<Items>().Where(item => content.Row<Icon>(item.icon) == null || content.Row<Icon>(item.littleIcon) == null).Select(item => item.id));
        Assert.Empty(content.All<Items>().Where(item => item.function is > 0 and not GoodFunction.RenameCard && content.All<DiaoLuo>().All(drop => drop.ruleId != item.effectId)).Select(item => item.id));
        Assert.Empty(content.All<zZhuangBeiPeiZhiBiao>().Where(piece => content.Row<Items>(piece.id) == null || content.Row<Attrs>(piece.attrBaseValue) == null
            || content.Row<Attrs>(piece.attrGrowValue) == null || (piece.model > 0 && content.Row<EquipBody>(piece.model) == null)).Select(piece => piece.id));
        Assert.Empty(content.All<DiaoLuo>().Where(drop => drop.dropType == 1 && content.Row<Items>(drop.goodsId) == null).Select(drop => drop.id));
        Assert.Empty(content.All<Zu>().Where(choice => content.Row<Items>(choice.itemId) == null).Select(choice => choice.itemId));
    }

    [GeneratedRegex(@"(?:GlobalNumbers\.Get|GlobalParams>\.Get|\.Setting)\(""(\w+)""|""([a-z]\w*_[if])""")]
    private static partial Regex Setting();
}
