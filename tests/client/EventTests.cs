using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Game.Tests;

/// <summary>Events are names, and the compiler doesn't compare who sends one with who listens.</summary>
public sealed class EventTests
{
    [Fact]
    public void WhoListensExpectsWhatIsSent()
    {
        var uses =
            from call in Source.Client.All<InvocationExpressionSyntax>()
            let method = call.Model.GetSymbolInfo(call.Node).Symbol as IMethodSymbol
            where method is { Name: "Broadcast" or "BroadcastAsync" or "Listen" or "AddListener", Parameters: [{ Name: "eventType" }, ..] }
            let name = call.Model.GetConstantValue(call.Node.ArgumentList.Arguments[0].Expression).Value as string
            where name != null
            select (Name: name, With: string.Join(", ", method.TypeArguments.Select(static type => type.ToDisplayString(NullableFlowState.None))), Place: Source.Client.PlaceOf(call.Node));
        var events = uses.GroupBy(static use => use.Name).ToList();
        Assert.NotEmpty(events);
        Complaints.None(
            from one in events
            let kinds = one.GroupBy(static use => use.With).ToList()
            where kinds.Count > 1
            select $"{one.Key}: {string.Join(" but ", kinds.Select(static kind => $"({kind.Key}) in {kind.First().Place}"))}");
    }
}
