namespace Game;

/// <summary>
/// What the player is busy with can stand against entering an instance: a queue for another fight, a team of another kind.
/// Features register a check for it, and whoever asks the server to enter runs the checks first.
/// </summary>
public static partial class InstanceManager
{
    private static readonly List<SecurityCheckAction> securityCheckAction = [];
    private static readonly List<SecurityCheckActionByInstanceType> securityCheckAction2 = [];

    /// <returns>
    /// False to hold the entry. The check then decides: it cancels, lets the player pass, or has everybody asked again by
    /// <see cref="ContinueSecurityCheck"/>.
    /// </returns>
    public delegate bool SecurityCheckAction(Action passAction, Action blockAndCancelAction);

    public delegate bool SecurityCheckActionByInstanceType(InstanceType instanceType, Action passAction, Action blockAndCancelAction);

    /// <summary>A check holds the entry.</summary>
    public static bool IsInSecurityCheck { get; set; }

    // The entry that was checked last.

    public static InstanceType SecurityCheckInstanceType { get; set; } = InstanceType.None;

    public static Action? SecurityCheckPassAction { get; set; }

    public static Action? SecurityCheckBlockAndCancelAction { get; set; }

    public static void RegisterSecurityCheck(SecurityCheckAction passAction)
    {
        if (!securityCheckAction.Contains(passAction))
        {
            securityCheckAction.Add(passAction);
        }
    }

    public static void RegisterSecurityCheck(SecurityCheckActionByInstanceType passAction)
    {
        if (!securityCheckAction2.Contains(passAction))
        {
            securityCheckAction2.Add(passAction);
        }
    }

    /// <param name="passAction">asks the server to enter</param>
    public static void SecurityCheck(InstanceType instanceType, Action? passAction, Action? blockAndCancelAction)
    {
        IsInSecurityCheck = true;
        (SecurityCheckInstanceType, SecurityCheckPassAction, SecurityCheckBlockAndCancelAction) = (instanceType, passAction, blockAndCancelAction);
        if (securityCheckAction.TrueForAll(check => check(Pass, Cancel))
            && securityCheckAction2.TrueForAll(check => check(instanceType, Pass, Cancel)))
        {
            Pass();
        }

        void Pass()
        {
            IsInSecurityCheck = false;
            passAction?.Invoke();
        }

        void Cancel()
        {
            IsInSecurityCheck = false;
            blockAndCancelAction?.Invoke();
        }
    }

    /// <summary>What stood against it may be gone.</summary>
    public static void ContinueSecurityCheck() => SecurityCheck(SecurityCheckInstanceType, SecurityCheckPassAction, SecurityCheckBlockAndCancelAction);

    private static void ForgetSecurityChecks()
    {
        securityCheckAction.Clear();
        securityCheckAction2.Clear();
        IsInSecurityCheck = false;
        SecurityCheckPassAction = SecurityCheckBlockAndCancelAction = null;
    }
}
