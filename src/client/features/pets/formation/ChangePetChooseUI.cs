namespace Game;

/// <summary>The pets that will go along, in a view from which a fight is entered; another formation can be chosen there.</summary>
public class ChangePetChooseUI : UIBase<ChangePetChooseUI>
{
    private const int FormationText = 530355;
    private const int LevelText = 510092;
    private const int NoPetsText = 510093;
    private const int EmptyText = 510094;
    private const int GuestText = 201305082;

    private readonly List<ChangePetChooseUnit> PetUnitList = [];
    private Text TextFormationSelect;

    private static PetManager Pets => PetManager.Instance;

    /// <param name="stage">whose rule about pets holds there; 0 for none</param>
    public void RefreshUI(int stage = 0)
    {
        InstanceManagerUI.InstanceID = stage;
        ShowPets();
    }

    protected override void Preprocessing() => isIgnoreToSpine = true;

    protected override void InitUI()
    {
        base.InitUI();
        PetUnitList.AddRange([FindComponent<ChangePetChooseUnit>("Pet1"), FindComponent<ChangePetChooseUnit>("Pet2"), FindComponent<ChangePetChooseUnit>("Pet3")]);
        TextFormationSelect = FindComponent<Text>("TextFormationSelect");
        FindComponent<ButtonCustom>("BtnChangeFormation").onClickCustom = static _ => ChooseNext();
        On("PetsBar", ChangePets);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGetSetCurFormationIdRes, ShowPets);
        Listen(PetManager.MEventNames.PetFormationHaveChange, ShowPets);
        Listen(PetManager.MEventNames.RefreshPets, ShowPets);
    }

    protected override void UpdateDataUI() => ShowPets();

    /// <summary>Places that could be filled are marked, as far as there are pets for them.</summary>
    private void ShowPets()
    {
        TextFormationSelect.Content = Words.Of(FormationText) + Pets.CurrentFormationID;
        var chosen = Pets.GetPetBattleInfo(InstanceType.DungeonNormal);
        var usable = Pets.CountUsablePets();
        for (var i = 0; i < PetUnitList.Count; i++)
        {
            PetUnitList[i].Show(chosen.ElementAtOrDefault(i), i < usable);
        }
    }

    /// <summary>Those that aren't open yet are left out; while there is only one, the player learns when there will be more.</summary>
    private static void ChooseNext()
    {
        var levels = PetManagerBase.GetFormationLvs();
        var open = levels.Count(level => EntityWorld.Instance.EntSelf?.Lv >= level);
        if (open < 2)
        {
            Toast.Show(Words.Of(LevelText).Replace("{s1}", levels.ElementAtOrDefault(1).ToString()));
            return;
        }
        var next = Pets.CurrentFormationID % open + 1;
        Pets.SendSetCurFormationIdReq(next);
        if (!Enumerable.Range(1, open).Any(Pets.HasPetIn))
        {
            Toast.Show(NoPetsText);
        }
        else if (!Pets.HasPetIn(next))
        {
            Toast.Show(EmptyText);
        }
    }

    private static void ChangePets()
    {
        if (KuaFuActivityManager.Instance.IsInKuaFu)
        {
            Toast.Show(GuestText);
            return;
        }
        Pets.Jump2Formation(true);
    }
}
