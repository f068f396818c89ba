namespace Rules;

/// <summary>The login of a role on the server that several share.</summary>
public static class CrossLogin
{
    /// <summary>Tells it from the login at home.</summary>
    public const int VerifyNum = 20138;
}
