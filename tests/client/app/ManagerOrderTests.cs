using System.Text.RegularExpressions;

namespace Game.Tests;

public class ManagerOrderTests
{
    /// <summary>A manager without a place in the order of the managers never hears the server, unless another one starts it.</summary>
    [Fact]
    public void EveryManagerIsStarted()
    {
        var starts = string.Concat(Directory.EnumerateFiles(Path.Combine(Checkout.Root, "src/client"), "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText));
        var managers = typeof(BaseSubSystemManager).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(BaseSubSystemManager)) && type is { IsAbstract: false, IsNested: false });
        Assert.DoesNotContain(managers.Select(type => type.Name), name => !Regex.IsMatch(starts, $@"\b{name}(\.Instance|\(\))\.Init\(\)"));
    }
}
