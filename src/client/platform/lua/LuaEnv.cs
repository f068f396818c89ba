using System.Text;
using MoonSharp.Interpreter;

namespace Game;

/// <summary>
/// One world of scripts. They are downloaded code: they reach no files and no processes, only what <see cref="LuaClasses"/>
/// lists, and can't keep the game from its next frame.
/// </summary>
public sealed class LuaEnv
{
    private readonly Script script = new(CoreModules.Preset_HardSandbox);
    private readonly LuaSteps steps = new();
    private readonly Dictionary<string, DynValue> modules = [];
    private readonly Func<string, byte[]?> loader;

    /// <param name="loader">the text of a module, or null where there is none</param>
    public LuaEnv(Func<string, byte[]?> loader)
    {
        this.loader = loader;
        script.Options.DebugPrint = Log.Info;
        script.AttachDebugger(steps);
        LuaClasses.AddTo(script.Globals);
        var messages = new LuaMessages(script);
        modules["rapidjson"] = DynValue.NewTable(new LuaJson(script).Functions);
        modules["pb"] = DynValue.NewTable(messages.Functions);
        modules["pb_slice"] = DynValue.NewTable(messages.Slices);
        script.Globals["require"] = (Func<string, DynValue>)Require;
    }

    /// <summary>Another frame: scripts may go on.</summary>
    public void Tick() => steps.Renew();

    public void DoString(string chunk, string name) => Try(() => script.DoString(chunk, null, name));

    /// <summary>A script that fails is named in the log, and the game goes on.</summary>
    internal static DynValue Call(Closure function, object?[] arguments) => Try(() => function.Call(arguments));

    internal static T? Ask<T>(Closure function, object?[] arguments) => Call(function, arguments) is var answer && answer.IsNil() ? default : answer.ToObject<T>();

    private static DynValue Try(Func<DynValue> run)
    {
        try
        {
            return run();
        }
        catch (Exception e)
        {
            Log.Error($"lua: {(e as InterpreterException)?.DecoratedMessage ?? e.Message}");
            return DynValue.Nil;
        }
    }

    /// <summary>A module runs once; what it returns is what everybody gets.</summary>
    private DynValue Require(string name)
    {
        if (!modules.TryGetValue(name, out var module))
        {
            var text = loader(name) ?? throw new ScriptRuntimeException($"module '{name}' not found");
            module = script.DoString(Encoding.UTF8.GetString(text), null, name);
            modules[name] = module.IsNil() ? DynValue.True : module;
        }
        return modules[name];
    }
}
