namespace Game;

/// <summary>The first time that a role comes to a place, the camera shows it around, where there is a flight for it.</summary>
public static class FirstArrival
{
    /// <summary>Behind the cards that wait for the player, and before those that come meanwhile.</summary>
    public static void Show()
    {
        if (CameraPathGlobal.Has(MySceneManager.Instance.CurSceneID))
        {
            UIQueueManager.Instance.WhenInTown(false, static () =>
            {
                Begin();
                UIQueueManager.Instance.GoOn(); // a flight holds the queue itself
            });
        }
    }

    /// <summary>Who is led along a way isn't held up.</summary>
    private static void Begin()
    {
        var place = MySceneManager.Instance.CurSceneID;
        if (EntityWorld.Instance.EntSelf is not { IsNavGoingOn: false } self || !CameraPathGlobal.Has(place))
        {
            return;
        }
        var key = $"FirstArrival{self.ID}_{place}";
        if (PrefsExt.GetBool(key))
        {
            return;
        }
        PrefsExt.SetBool(key, true);
        if (MySceneManager.Instance.LastSceneType == SceneType.None)
        {
            return; // who signs in here has been here before, if not on this machine
        }
        _ = new CameraPathGlobal(place, 0, null);
    }
}
