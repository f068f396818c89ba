using System.Reflection;
using System.Text.RegularExpressions;

namespace Game.Tests;

public partial class FeatureTests
{
    /// <summary>What leads to a feature by its name turns into a direct call as soon as there is something to call.</summary>
    [Fact]
    public void NobodyAsksByNameForWhatIsThere()
    {
        const BindingFlags Any = BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance | BindingFlags.FlattenHierarchy;
        var source = Path.Combine(Checkout.Content, "../src/client");
        var there = from file in Directory.EnumerateFiles(source, "*.cs", SearchOption.AllDirectories)
                    where Path.GetFileName(file) != "BaseServiceMgr.cs"
                    from Match use in ByName().Matches(File.ReadAllText(file))
                    where Feature.Find(use.Groups["class"].Value)?.GetMember(use.Groups["member"].Value, Any).Length > 0
                    select $"{Path.GetFileName(file)}: {use.Value}";
        Assert.Empty(there);
    }

    /// <summary>A manager without a place in the order of the managers never hears the server, unless another one starts it.</summary>
    [Fact]
    public void EveryManagerIsStarted()
    {
        var starts = string.Concat(Directory.EnumerateFiles(Path.Combine(Checkout.Root, "src/client"), "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText));
        var managers = typeof(BaseSubSystemManager).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(BaseSubSystemManager)) && type is { IsAbstract: false, IsNested: false });
        Assert.DoesNotContain(managers.Select(type => type.Name), name => !starts.Contains($"\"{name}\",") && !Regex.IsMatch(starts, $@"\b{name}(\.Instance|\(\))\.Init\(\)"));
    }

    [GeneratedRegex("""(Feature\.\w+(<\w+>)?\("(?<class>\w+)", "|(Miss\(|, )\$?"(?<class>\w+)\.)(?<member>\w+)""")]
    private static partial Regex ByName();
}
