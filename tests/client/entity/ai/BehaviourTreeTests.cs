/*
 * Takes minds from their text to their behaviour: ContentFolder builds the file, BTLoader makes a
 * command tree of it, and Think runs the tree once. Think puts a proxy in the place of the
 * thinking entity, which notes each call and lets only chosen ones succeed. The calls noted show
 * which branches were tried and in what order. Other tests cover mistakes in the text, broken
 * files and the distance rule on its own.
 */
using System.Reflection;
using AIMind;
using AIRuntime;
using Game.Tests.Content;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class BehaviourTreeTests : IDisposable
{
    /// <summary>
    /// Lines indented below all, not and first are their children. The node names here differ from
    /// the IAIProc methods that they end up calling.
    /// </summary>
    private const string Guard = """
        mind guard
          all
            not
              CheckSelfContainBuff buffID=7
            first
              PackTryToCastSkill skillIndex=2 random=30 distance=>2.5&<8
              PackTryToMoveToSkillTarget skillIndex=1 random=101 isUseRange
              MoveByForward
        """;

    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose() => host.Dispose();

    [Fact]
    public void AMindDoesWhatItsFileSays()
    {
        using var folder = new ContentFolder(("minds/guard.txt", Guard));
        Assert.Empty(folder.Build(typeof(BTLoader).Assembly.Location));
        var tree = BTLoader.TreeLoader(folder.Load("mind/guard").LoadAsset<TextAsset>("BTguard").Text);

        // The buff is found, so not fails and all stops there: nothing else is asked.
        Assert.Equal("CheckOwnerContainBuffID 7", Think(tree, nameof(IAIProc.CheckOwnerContainBuffID)));
        var near = new DistanceRule(ComparisonOperator.GreaterThan, 2.5f, ComparisonOperator.LessThan, 8, LogicalOperator.And);
        // Without the buff the thought goes on to first, which stops at the move that succeeds and
        // never gets to MoveByForward. The bare isUseRange shows up as SkillRange.
        Assert.Equal(
            $"CheckOwnerContainBuffID 7, PackTryToCastSkillBySkillIndex 2 30 {near}, PackTryToMoveToTargetBySkillIndex 1 101 SkillRange",
            Think(tree, nameof(IAIProc.PackTryToMoveToTargetBySkillIndex)));
        // Nothing succeeds, so first tries its last child. The space at the end follows the name
        // of a method without arguments.
        Assert.EndsWith(", MoveByForward ", Think(tree));
    }

    [Theory]
    [InlineData("all", "all needs lines below it")]
    [InlineData("UseSkill skill=1 often", "UseSkill has no value 'often'; it has skill")]
    [InlineData("UseSkill", "UseSkill needs skill=…")]
    [InlineData("CheckDistance distance=3", "a distance reads like <3, >2&<8 or <2|>8, not '3'")]
    public void MistakesInAMindAreNamed(string line, string mistake)
    {
        using var folder = new ContentFolder(("minds/a.txt", $"mind a\n  {line}"));
        Assert.Equal([$"minds/a.txt:2: {mistake}"], folder.Build(typeof(BTLoader).Assembly.Location));
    }

    /// <summary>
    /// Wrong class, no child, a child that is no node, a missing Random and an unreadable one: each
    /// has to end in a FormatException.
    /// </summary>
    [Theory]
    [InlineData("<a><b Class=\"Another\"/></a>")]
    [InlineData("<a><b Class=\"Brainiac.Design.Nodes.Behavior\"/></a>")]
    [InlineData("<a><b Class=\"Brainiac.Design.Nodes.Behavior\"><c Class=\"System.Object\"/></b></a>")]
    [InlineData("<a><b Class=\"Brainiac.Design.Nodes.Behavior\"><c Class=\"AIMind.RandomNode\"/></b></a>")]
    [InlineData("<a><b Class=\"Brainiac.Design.Nodes.Behavior\"><c Class=\"AIMind.RandomNode\" Random=\"often\"/></b></a>")]
    public void ABrokenFileGivesNoMind(string text) => Assert.Throws<FormatException>(() => BTLoader.TreeLoader(text));

    /// <summary>
    /// For a distance of 3 the first condition compares with 5 and the second with 2, so less-than
    /// holds for the first alone. And therefore fails and Or passes; an operator of 0 joins nothing
    /// and fails.
    /// </summary>
    [Theory]
    [InlineData(ComparisonOperator.None, ComparisonOperator.None, LogicalOperator.And, false)]
    [InlineData(ComparisonOperator.LessThan, ComparisonOperator.None, LogicalOperator.And, true)]
    [InlineData(ComparisonOperator.None, ComparisonOperator.LessThan, LogicalOperator.Or, false)]
    [InlineData(ComparisonOperator.LessThan, ComparisonOperator.LessThan, LogicalOperator.And, false)]
    [InlineData(ComparisonOperator.LessThan, ComparisonOperator.LessThan, LogicalOperator.Or, true)]
    [InlineData(ComparisonOperator.LessThan, ComparisonOperator.LessThan, (LogicalOperator)0, false)]
    public void ADistanceHasOneOrTwoConditions(ComparisonOperator first, ComparisonOperator second, LogicalOperator both, bool holds) =>
        Assert.Equal(holds, new DistanceRule(first, 5, second, 2, both).Holds(3));

    /// <summary>All that a thought asks and does, when only these succeed.</summary>
    private static string Think(Command tree, params string[] successes)
    {
        // The object created derives from Owner and implements IAIProc, which is why it can be
        // cast to either.
        var owner = DispatchProxy.Create<IAIProc, Owner>();
        ((Owner)owner).Successes = successes;
        tree.Proc(owner);
        return string.Join(", ", ((Owner)owner).Calls);
    }

    /// <summary>
    /// Can't be sealed, as DispatchProxy derives a class from it at run time.
    /// </summary>
    public class Owner : DispatchProxy
    {
        public string[] Successes { get; set; }

        public List<string> Calls { get; } = [];

        protected override object Invoke(MethodInfo method, object[] arguments)
        {
            Calls.Add($"{method.Name} {string.Join(' ', arguments)}");
            // The answer is a bool, so a method that returns another value type would fail when
            // called through the proxy.
            return Successes.Contains(method.Name);
        }
    }
}
