namespace Game;

/// <summary>Lets views go that only the town needs.</summary>
public static class ReleaseResOfUI
{
    public static void ReleaseResInCity()
    {
        foreach (var view in new[] { "RoleUI", "TalkUI", "TaskDescUI" })
        {
            UIManagerControl.Instance.UnLoadUIPrefab(view);
        }
    }
}
