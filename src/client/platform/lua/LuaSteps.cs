using System.Runtime.CompilerServices;
using MoonSharp.Interpreter;
using MoonSharp.Interpreter.Debugging;

namespace Game;

/// <summary>
/// Counts the steps of scripts, who are asked before each whether a debugger wants to stop them. What ends them here is no
/// exception of theirs, which they could catch.
/// </summary>
internal sealed class LuaSteps : IDebugger
{
    /// <summary>In a frame: a tenth of a second.</summary>
    private const int Most = 10_000_000;

    private int left = Most;

    public void Renew() => left = Most;

    public bool IsPauseRequested()
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        return --left >= 0 ? false : throw new TimeoutException($"more than {Most} steps in a frame");
    }

    public DebuggerCaps GetDebuggerCaps() => 0;

    public DebuggerAction GetAction(int ip, SourceRef sourceref) => new() { Action = DebuggerAction.ActionType.Run };

    public bool SignalRuntimeException(ScriptRuntimeException ex) => false;

    public List<DynamicExpression> GetWatchItems() => [];

    public void SetDebugService(DebugService debugService)
    {
    }

    public void SetSourceCode(SourceCode sourceCode)
    {
    }

    public void SetByteCode(string[] byteCode)
    {
    }

    public void SignalExecutionEnded()
    {
    }

    public void Update(WatchType watchType, IEnumerable<WatchItem> items)
    {
    }

    public void RefreshBreakpoints(IEnumerable<SourceRef> refs)
    {
    }
}
