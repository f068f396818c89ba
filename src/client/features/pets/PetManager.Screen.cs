namespace Game;

/// <summary>The effect on the screen while a pet makes its entrance in a fight.</summary>
public partial class PetManager
{
    private static readonly string[] actors_layers =
    [
        LayerSystem.Layers.Default, LayerSystem.Layers.CameraRange, LayerSystem.Layers.LayerA, LayerSystem.Layers.LayerB,
        LayerSystem.Layers.LayerC, LayerSystem.Layers.LayerD, LayerSystem.Layers.LayerE, LayerSystem.Layers.LayerF,
        LayerSystem.Layers.LayerG, LayerSystem.Layers.LayerH, LayerSystem.Layers.LayerI,
    ];

    /// <summary>Those that pets have started in the running fight.</summary>
    private readonly List<int> battleUIds = [];

    /// <summary>The main camera draws only those who fight.</summary>
    public static void SetMainCameraCullingMaskWithActors() => CamerasMgr.CameraMain.CullingMask = LayerSystem.GetMask(actors_layers);

    /// <summary>The interface goes for as long as it lasts.</summary>
    public int PlayScreenFXOfBattle()
    {
        UIManagerControl.Instance.FakeHideAllUI(true, UINodeBit.NormalUIRoot | UINodeBit.MiddleUIRoot | UINodeBit.TopUIRoot);
        var uid = FXManager.Instance.ScreenBattlePlay();
        battleUIds.Add(uid);
        return uid;
    }

    public void DeleteScreenFXOfBattle(int uid)
    {
        if (battleUIds.Remove(uid))
        {
            DeleteScreenFXOfCommonSetting();
        }
    }

    public void DeleteScreenFXOfBattles()
    {
        if (battleUIds.Count > 0)
        {
            battleUIds.Clear();
            DeleteScreenFXOfCommonSetting();
        }
    }

    private static void DeleteScreenFXOfCommonSetting()
    {
        UIManagerControl.Instance.FakeHideAllUI(false);
        Utils.SetCameraCullingMask(CamerasMgr.CameraMain, Utils.CullingMaskType.Everything);
        CamerasMgr.CameraMain.ClearMode = ClearMode.Sky;
        FXManager.Instance.ScreenBattleDelete();
    }
}
