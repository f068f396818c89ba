using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;
using MoonSharp.Interpreter;
using MoonSharp.Interpreter.Interop;
using MoonSharp.Interpreter.Interop.RegistrationPolicies;
using Package;
using Records;

namespace Game;

/// <summary>
/// The classes that scripts may use, by their names, and the records that these hand out. Whatever else there is scripts can't
/// take from them either. To scripts bytes are strings, a letter each, pairs and vectors are tables of their numbers, and
/// enumerations are numbers.
/// </summary>
internal static class LuaClasses
{
    private static readonly Type[] Known =
    [
        typeof(SceneObject), typeof(Component), typeof(Transform), typeof(Button), typeof(Camera), typeof(FXSequenceFrames), typeof(DateTime),
        typeof(LuaManager), typeof(LuaResLoader), typeof(LuaDebug), typeof(LuaUtil), typeof(MessageEvent), typeof(EventNames),
        typeof(GameManager), typeof(BaseServiceMgr), typeof(ResourceConfig), typeof(CamerasMgr), typeof(SystemInfoTools), typeof(PushNotificationManager),
        typeof(TownUI), typeof(TopLeftTabData), typeof(GuildResourceInfo), typeof(GlobalReliveUI), typeof(ExchangeBoxUI), typeof(ChapterUI),
        typeof(RewardUI), typeof(RewardItem), typeof(GiftRewardItem), typeof(ItemBriefInfo), typeof(DropItem), typeof(DownLoadItemInfo),
        typeof(MainTaskManager), typeof(BaseTask), typeof(ChapterManager), typeof(SystemOpenManager), typeof(RideManager), typeof(Goods),
        typeof(RoleShowUIViewModel), typeof(ExteriorArithmeticUnit),
        typeof(RechargeManager), typeof(ConsumeRechargeManager), typeof(RechargeGiftUI), typeof(MeiZhouChongZhiUI), typeof(LeiJiChongZhiUI), typeof(BaoBoxItemUnit),
        typeof(ChaoZhiLiBaoUI), typeof(ChaoZhiLiBaoPageUI), typeof(ChaoZhiLiBaoPageItemUI), typeof(DayGiftUI), typeof(FirstPayGiftUI),
        typeof(MultiPVPManager), typeof(MultiPVPUI), typeof(MultiPVPPassUI), typeof(MultiPVPRewardItem), typeof(PyramidGangFightManager), typeof(PyramidGangFightUI), typeof(GangFightManager), typeof(GangFightUI),
        typeof(PVPManager), typeof(PVPUI), typeof(PlunderManager), typeof(PlunderUI), typeof(PlunderContentItem), typeof(KuaFuActivityManager), typeof(KuaFuUI),
    ];

    /// <summary>What scripts may ask for and not use: it writes files, or gives them more time.</summary>
    private static readonly Type[] Closed = [typeof(UpdateManager), typeof(LuaEnv)];

    static LuaClasses()
    {
        UserData.RegistrationPolicy = new Policy();
        var converters = Script.GlobalOptions.CustomConverters;
        converters.SetClrToScriptCustomConversion<byte[]>(static (_, bytes) => DynValue.NewString(Encoding.Latin1.GetString(bytes)));
        converters.SetScriptToClrCustomConversion(DataType.String, typeof(byte[]), static text => Encoding.Latin1.GetBytes(text.String));
        PassNumbers<(int, int)>(static pair => [pair.Item1, pair.Item2], static numbers => ((int)numbers[0], (int)numbers[1]));
        PassNumbers<(int, long)>(static pair => [pair.Item1, pair.Item2], static numbers => ((int)numbers[0], (long)numbers[1]));
        PassNumbers<Vector2>(static at => [at.X, at.Y], static numbers => new((float)numbers[0], (float)numbers[1]));
        PassNumbers<Vector3>(static at => [at.X, at.Y, at.Z], static numbers => new((float)numbers[0], (float)numbers[1], (float)numbers[2]));
        foreach (var type in Closed)
        {
            UserData.RegisterType(type, InteropAccessMode.HideMembers);
        }
        foreach (var type in Known)
        {
            var members = (StandardUserDataDescriptor)UserData.RegisterType(type);
            if (type.BaseType!.GetProperty("Instance", BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy) is { } instance)
            {
                members.AddMember(instance.Name, new PropertyMemberDescriptor(instance, InteropAccessMode.Default));
            }
            foreach (var names in type.GetNestedTypes().Where(static nested => nested.IsEnum))
            {
                members.AddDynValue(names.Name, NumbersOf(names));
            }
            // These reach members by their names.
            members.RemoveMember(nameof(IObservableModel.GetValue));
            members.RemoveMember(nameof(IObservableModel.Command));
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

    /// <summary>Of an enumeration, by their names.</summary>
    private static DynValue NumbersOf(Type names)
    {
        var numbers = DynValue.NewPrimeTable();
        foreach (var value in Enum.GetValues(names))
        {
            numbers.Table[$"{value}"] = Convert.ToDouble(value);
        }
        return numbers;
    }

    private static void PassNumbers<T>(Func<T, double[]> take, Func<double[], T> make) where T : struct
    {
        var converters = Script.GlobalOptions.CustomConverters;
        converters.SetClrToScriptCustomConversion<T>((script, value) => DynValue.NewTable(script, Array.ConvertAll(take(value), DynValue.NewNumber)));
        converters.SetScriptToClrCustomConversion(DataType.Table, typeof(T), list => make([.. list.Table.Values.Select(static value => value.Number)]));
    }

    /// <summary>What the members of a class want to be called back by.</summary>
    private static IEnumerable<Type> FindDelegates(Type type) => type
        .GetMembers(BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance)
        .SelectMany(static member => member switch
        {
            MethodBase method => method.GetParameters().Select(static parameter => parameter.ParameterType),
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

    private sealed class Policy : IRegistrationPolicy
    {
        public bool AllowTypeAutoRegistration(Type type) => type.IsSubclassOf(typeof(Record));

        /// <summary>Enumerations that are left out go as numbers.</summary>
        public IUserDataDescriptor? HandleRegistration(IUserDataDescriptor? added, IUserDataDescriptor? known) =>
            added is StandardEnumUserDataDescriptor ? null : known ?? added;
    }
}
