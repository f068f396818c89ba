namespace Game;

/// <summary>What the login does differently on some distribution channels, by their numbers. 0 is a build without a publisher.</summary>
public static class LoginChannels
{
    /// <summary>Accounts can't be bound, and there are no regulations to read.</summary>
    public static int[] WithoutBinding = [0];

    /// <summary>Players write to the customer service.</summary>
    public static int[] WithServiceMail = [815];

    /// <summary>The publisher has a page to change the account on.</summary>
    public static int[] WithSwitchPage = [802, 807, 815, 852];

    public static int[] WithUserCenter = [59];

    /// <summary>Their login view has a picture of its own that doesn't move.</summary>
    public static int[] WithoutBackground = [];

    /// <summary>They keep their player through a return to the login view.</summary>
    public static int[] WithLoginOnce = [55, 59];

    /// <summary>Their store wants the game without the story's film.</summary>
    public static int[] WithoutStoryFilm = [];

    /// <summary>Their contracts ask for the phone's own number.</summary>
    public static int[] WithIMEI = [];

    public static string ServiceMail = "service@localhost";
}
