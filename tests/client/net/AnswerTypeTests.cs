using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Package;

namespace Game.Tests;

/// <summary>Who changes something learns what has become of it, also when the link dies.</summary>
public sealed class AnswerTypeTests
{
    private static readonly string[] Ways = ["VitalSend", "SendEntry", "Ask"];

    /// <summary>
    /// What the chat keeps by itself, the publisher asks for again, or the way to the shared server begins anew. One for each heap that
    /// a boss leaves would pass for a press that came twice.
    /// </summary>
    private static readonly string[] Swallowed =
        ["ClientLogReq", "EnterCrossServiceReq", "GenSignReq", "GetVideoReq", "LeaveOriginServiceReq", "LoginReq", "PickUpWildBossItemReq", "TalkReq"];

    private readonly List<SyntaxNode> trees = [.. Source.Client.Files.Select(static file => file.GetRoot())];

    [Fact]
    public void NoFeatureLeavesARequestToADyingLink() => Complaints.None(
        SentBy(trees.Where(static tree => tree.SyntaxTree.FilePath.Contains("/features/") || tree.SyntaxTree.FilePath.Contains("/modes/")), "Send")
            .Where(static name => name.EndsWith("Req")).Except(Swallowed));

    [Fact]
    public void SomebodyHearsTheAnswerToWhateverChangesSomething()
    {
        var heard = trees.SelectMany(static tree => tree.DescendantNodes())
            .SelectMany(static node => node switch
            {
                TypeArgumentListSyntax list => list.Arguments.Select(static type => type.ToString()),
                ParameterSyntax { Type: { } type } => [type.ToString().TrimEnd('?')],
                _ => [],
            })
            .ToHashSet();
        var sent = SentBy(trees, Ways).ToList();
        Assert.NotEmpty(sent);

        Complaints.None(sent.Select(name => Complain(name, heard)).OfType<string>());
    }

    private static IEnumerable<string> SentBy(IEnumerable<SyntaxNode> trees, params string[] ways) => trees
        .SelectMany(static tree => tree.DescendantNodes().OfType<InvocationExpressionSyntax>())
        .Where(call => ways.Contains(call.Expression.ToString().Split('.')[^1]) && call.ArgumentList.Arguments.Count > 0)
        .Select(static call => NameOf(call.ArgumentList.Arguments[0].Expression))
        .OfType<string>().Distinct();

    private static string Complain(string name, HashSet<string> heard)
    {
        var type = typeof(HeartBeatReq).Assembly.GetType($"Package.{name}");
        if (type == null)
        {
            return $"{name} is sent, which is no message";
        }
        if (AnswerTypes.Of(type) is { } answer)
        {
            return heard.Contains(answer.Name) ? null : $"nobody hears {answer.Name}, the answer to {name}";
        }
        return name.EndsWith("Req") && !AnswerTypes.Others.ContainsKey(type) ? $"which answer {name} has isn't known" : null;
    }

    /// <summary>Of what is made in the call or right before it; null for what a method only hands on.</summary>
    private static string NameOf(ExpressionSyntax record) => record switch
    {
        ObjectCreationExpressionSyntax made => made.Type.ToString(),
        IdentifierNameSyntax local => record.Ancestors().OfType<MemberDeclarationSyntax>().First().DescendantNodes().OfType<VariableDeclaratorSyntax>()
            .Where(variable => variable.Identifier.Text == local.Identifier.Text)
            .Select(static variable => variable.Initializer?.Value).OfType<ObjectCreationExpressionSyntax>().FirstOrDefault()?.Type.ToString(),
        _ => null,
    };
}
