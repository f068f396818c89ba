using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;
using GameData;
using MoonSharp.Interpreter;
using MoonSharp.Interpreter.Interop;
using Package;

namespace Game;

/// <summary>
/// The classes that scripts may use, by their names. Whatever isn't here scripts can't take from those that are either.
/// Bytes are strings to them, a letter each.
/// </summary>
internal static class LuaClasses
{
    private static readonly Type[] Known =
    [
        typeof(SceneObject), typeof(Transform), typeof(Button), typeof(FXSequenceFrames),
        typeof(LuaManager), typeof(LuaResLoader), typeof(LuaDebug), typeof(LuaUtil), typeof(MessageEvent), typeof(EventNames),
        typeof(GameManager), typeof(BaseServiceMgr), typeof(ResourceConfig), typeof(CamerasMgr), typeof(SystemInfoTools), typeof(PushNotificationManager),
        typeof(TownUI), typeof(GlobalReliveUI), typeof(RewardUI), typeof(ExchangeBoxUI), typeof(ChapterUI), typeof(RewardItem), typeof(GiftRewardItem),
        typeof(MainTaskManager), typeof(ChapterManager), typeof(SystemOpenManager), typeof(RideManager), typeof(RechargeManager),
        typeof(MultiPVPManager), typeof(MultiPVPUI), typeof(MultiPVPPassUI), typeof(MultiPVPRewardItem), typeof(PyramidGangFightManager), typeof(PyramidGangFightUI), typeof(GangFightManager), typeof(GangFightUI),
        typeof(PVPManager), typeof(PVPUI), typeof(ArenaInfo), typeof(RankingsItem), typeof(ChallengeRecord), typeof(MatchRoleInfo), typeof(JingJiChangFenDuan), typeof(ChengHao),
        typeof(PlunderManager), typeof(PlunderUI), typeof(PlunderContentItem), typeof(CanGrabInfo), typeof(KuaFuActivityManager), typeof(KuaFuUI),
    ];

    static LuaClasses()
    {
        var converters = Script.GlobalOptions.CustomConverters;
        converters.SetClrToScriptCustomConversion<byte[]>(static (_, bytes) => DynValue.NewString(Encoding.Latin1.GetString(bytes)));
        converters.SetScriptToClrCustomConversion(DataType.String, typeof(byte[]), static text => Encoding.Latin1.GetBytes(text.String));
        foreach (var type in Known)
        {
            var members = (StandardUserDataDescriptor)UserData.RegisterType(type);
            if (type.BaseType!.GetProperty("Instance", BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy) is { } instance)
            {
                members.AddMember(instance.Name, new PropertyMemberDescriptor(instance, InteropAccessMode.Default));
            }
        }
        foreach (var type in Known.SelectMany(FindDelegates).Distinct())
        {
            converters.SetScriptToClrCustomConversion(DataType.Function, type, MakeConverter(type));
        }
    }

    public static void AddTo(Table globals)
    {
        foreach (var type in Known)
        {
            globals[type.Name] = UserData.CreateStatic(type);
        }
    }

    /// <summary>What the members of a class want to be called back by.</summary>
    private static IEnumerable<Type> FindDelegates(Type type) => type
        .GetMembers(BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance)
        .SelectMany(static member => member switch
        {
            MethodInfo method => method.GetParameters().Select(static parameter => parameter.ParameterType),
            FieldInfo field => [field.FieldType],
            _ => [],
        })
        .Where(static used => used.IsSubclassOf(typeof(MulticastDelegate)) && !used.ContainsGenericParameters
            && !used.GetMethod("Invoke")!.GetParameters().Any(static parameter => parameter.ParameterType.IsByRef));

    /// <summary>The same function always gives the same delegate: it can be taken off again.</summary>
    private static Func<DynValue, object> MakeConverter(Type type)
    {
        var invoke = type.GetMethod("Invoke")!;
        var function = Expression.Parameter(typeof(Closure));
        var parameters = invoke.GetParameters().Select(static parameter => Expression.Parameter(parameter.ParameterType)).ToArray();
        var arguments = Expression.NewArrayInit(typeof(object), parameters.Select(static parameter => Expression.Convert(parameter, typeof(object))));
        var call = invoke.ReturnType == typeof(void)
            ? Expression.Call(typeof(LuaEnv), nameof(LuaEnv.Call), null, function, arguments)
            : Expression.Call(typeof(LuaEnv), nameof(LuaEnv.Ask), [invoke.ReturnType], function, arguments);
        var make = new Lazy<Func<Closure, Delegate>>(() =>
            Expression.Lambda<Func<Closure, Delegate>>(Expression.Lambda(type, call, parameters), function).Compile());
        var made = new ConditionalWeakTable<Closure, Delegate>();
        return value => made.GetValue(value.Function, key => make.Value(key));
    }
}
