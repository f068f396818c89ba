using System.Reflection;
using System.Text.RegularExpressions;
using GameData;
using Practice;
using Records;
using Rules;

namespace Game.Tests.Content;

/// <summary>Holds the game's own tables against what the code expects of them.</summary>
public class GameTablesTests
{
    private readonly GameContent content = new();

    /// <summary>Settings of features that are still to come.</summary>
    private static readonly string[] Awaited =
    [
        "firstRecharge_Lv", "firstRecharge_Chinese", // the offer of the first payment
        "newGift_Lv", "newGift_Icon", "newGift_color", "newGift_Chinese", // the packs for beginners
        "levelGift_Icon", "levelGift_color", "levelGift_Chinese", // the growth plan
        "challengeNum", "automaticType", "additionalCoefficient", "additionalPrice", // rings of tasks
        "checkLv", "rankNum", // from when on a better piece isn't put on at once, for it would break up a set
        "receiveNpc", "performNum", "freeRefresh", "countDown", "refreshCard", // the board of tasks
    ];

    /// <summary>A table without rows belongs to a feature that is still to come.</summary>
    [Fact]
    public void HaveEverySettingThatTheCodeReads()
    {
        var texts = Directory.EnumerateFiles(Path.Combine(Checkout.Root, "content/tables"))
            .SelectMany(file => TableFile.Read(file, File.ReadLines(file), static (_, _) => { }))
            .ToLookup(table => table.Key, table => table.Value);
        var read = new SettingReads(Path.Combine(Checkout.Root, "src")).Find().Where(setting => texts.Contains(setting.Table)).ToList();
        Assert.Contains(("GlobalParams", "rush_speed_i"), read);
        Complaints.None(read
            .Where(setting => !Awaited.Contains(setting.Key) && !texts[setting.Table].Any(lines => lines.Exists(line => line.Text.Split('|')[0].Trim() == setting.Key)))
            .Select(static setting => $"{setting.Table} has no {setting.Key}"));
    }

    /// <summary>Named where the text is fetched, or by a constant of the same file.</summary>
    [Fact]
    public void HaveEveryTextThatTheClientNames()
    {
        var texts = Directory.EnumerateFiles(Path.Combine(Checkout.Root, "content/texts")).SelectMany(File.ReadLines).Select(static line => line.Split(' ')[0]).ToHashSet();
        var missing = from file in Directory.EnumerateFiles(Path.Combine(Checkout.Root, "src/client"), "*.cs", SearchOption.AllDirectories)
                      let code = File.ReadAllText(file)
                      from Match use in Regex.Matches(code, @"(?:Words\.Of|Toast\.Show|Dialog\.(?:Ask|Tell))\((\w+)[,)]")
                      let name = use.Groups[1].Value
                      let id = char.IsDigit(name[0]) ? name : Regex.Match(code, $@"const int {name} = (\d+);").Groups[1].Value
                      where id.Length > 0 && !texts.Contains(id)
                      select $"{Path.GetFileName(file)} asks for text {id}";
        Complaints.None(missing);
    }

    /// <summary>Or the lion's roar draws some and others not.</summary>
    [Fact]
    public void LetEveryMonsterGoForWhoTauntsIt() => Complaints.None(content.All<Monster>()
        .SelectMany(static monster => monster.skill)
        .Distinct()
        .Select(content.Row<Skill>)
        .Where(static skill => skill is { targetType: (int)SkillTargetType.Enemy, getTarget: not [3, ..] })
        .Select(static skill => $"getTarget of skill {skill.id} doesn't begin with 3"));

    /// <summary>Moments of an action call effects only while it is one of skills; a pet comes with another one.</summary>
    [Fact]
    public void LetEveryBlowStrike() => Complaints.None(content.All<Skill>()
        .Where(static skill => skill is { targetType: (int)SkillTargetType.Enemy, attAction: not "", effect: [] } && !ActionStatusName.IsSkillAction(skill.attAction))
        .Select(static skill => $"skill {skill.id} has no effect, and its action {skill.attAction} calls none"));

    /// <summary>Below a "for" of the table's file, the place for the name would become a number.</summary>
    [Fact]
    public void NameWhoFallsBesideOne() => Complaints.None(content.All<JJiaoSeSheZhi>()
        .Where(role => role.dieTips > 0 && content.Row<ZhanDouXinXi>(role.dieTips)?.info.Contains("{0}") != true)
        .Select(static role => $"text {role.dieTips} has no place for the name"));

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
        using var server = new PracticeServer(new ServerOptions());
        Assert.Empty(content.All<Items>().Where(item => item.tab != GoodsTab.TreasureMap && item.function is > 0 and not (GoodFunction.RenameCard or GoodFunction.OfflineEXPCard) && content.Row<vipTiYanQia>(item.id) == null && server.Answers.UseOf(item) == null && content.All<DiaoLuo>().All(drop => drop.ruleId != item.effectId)).Select(item => item.id));
        Assert.Empty(content.All<zZhuangBeiPeiZhiBiao>().Where(piece => piece.position > 0 && (piece.attrBaseValue == 0 || piece.attrGrowValue == 0)).Select(piece => piece.id));
        Assert.Empty(content.All<DiaoLuo>().Where(drop => drop.dropType == 1 && content.Row<Items>(drop.goodsId) == null).Select(drop => drop.id));
        Assert.Empty(content.All<Zu>().Where(choice => content.Row<Items>(choice.itemId) == null).Select(choice => choice.itemId));
    }

    /// <summary>Whatever the player's level.</summary>
    [Fact]
    public void PromiseNothingThatAStageNeverBrings()
    {
        const int LastLevel = 60;
        Complaints.None(
            from stage in content.All<ZhuXianPeiZhi>()
            from reward in stage.reward
            let elite = content.All<JingYingFuBenPeiZhi>().FirstOrDefault(elite => elite.copyId == stage.id)
            let brought = (elite?.normalDrop ?? [stage.ruleId])
                .SelectMany(rule => Enumerable.Range(1, LastLevel).SelectMany(level => DropRules.LinesFor(content, rule, level, reward.key)))
                .SelectMany(static line => line.IsItem ? [line.Row.goodsId] : line.Choices.Select(static choice => choice.itemId))
                .ToHashSet()
            from item in reward.value.Split(',').Select(int.Parse)
            where !brought.Contains(item)
            select $"{stage.id} promises {item} to career {reward.key}");
    }

    /// <summary>The effects of a rune have the skill's number, and two digits of their own.</summary>
    [Fact]
    public void KnowASkillWithARuneAsTheSameSkill()
    {
        const int Damage = 1;
        Complaints.None(
            from condition in content.All<Condition>()
            from effect in content.All<Effect>()
            where effect.type1 == Damage && condition.effectIdList.Contains(effect.id / 100) && !condition.effectIdList.Contains(effect.id)
            select $"condition {condition.conditionId} doesn't know {effect.id}");
    }
}
