namespace Game;

/// <summary>The first time that a role comes to a place, the camera shows it around, where there is a flight for it.</summary>
public static class FirstArrival
{
    /// <summary>Who is led along a way isn't held up.</summary>
    public static void Show()
    {
        var place = MySceneManager.Instance.CurSceneID;
        if (EntityWorld.Instance.EntSelf is not { IsNavGoingOn: false } self || !CameraPathGlobal.Has(place))
        {
            return;
        }
        var key = $"FirstArrival{self.ID}_{place}";
        if (!PrefsExt.GetBool(key))
        {
            PrefsExt.SetBool(key, true);
            if (MySceneManager.Instance.LastSceneType == SceneType.None)
            {
                return; // who signs in here has been here before, if not on this machine
            }
            var quests = MainTaskManager.Instance;
            var isExpected = quests.HoldDelayedTask(); // who isn't shown can't walk
            _ = new CameraPathGlobal(place, 0, isExpected ? () => quests.ExecuteTask(0, false) : null);
        }
    }
}
