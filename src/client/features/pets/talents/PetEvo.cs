using GameData;

namespace Game;

/// <summary>Talents of the pet in the window, a cell for each.</summary>
public abstract class PetEvo : UIBase
{
    private const int UpgradeFX = 302;
    private const int FXDepth = 2001;
    private const int LevelTooLow = 400005;

    private ListPool cells;

    /// <summary>What was asked for last, and its level then.</summary>
    private (int Talent, int Level) raised;

    /// <summary>As the table numbers it.</summary>
    protected abstract int Kind { get; }

    protected static int PetID => PetBasicUIViewModel.PetID;

    public void Initialise()
    {
        var talents = PetEvoGlobal.GetIds(PetID, Kind);
        cells.Create(talents.Count, index =>
        {
            var cell = cells.GetItemComponent<PetEvoCell>(index);
            cell.Show(PetID, talents[index], this);
            if (raised == (talents[index], PetEvoGlobal.GetSkillLv(PetID, talents[index])))
            {
                raised = default;
                FXSpineManager.Instance.PlaySpine(UpgradeFX, cell.FindTransform("imgNatural"), prefabName, FXDepth);
            }
        });
    }

    /// <summary>The server has the last word; what it would refuse for sure leads to what is missing.</summary>
    public void OnBtnLvUp(int talent)
    {
        var next = PetEvoGlobal.GetSkillLv(PetID, talent) + 1;
        if (PetManager.Instance.GetPetLevel(PetID) < next)
        {
            Toast.Show(LevelTooLow);
        }
        else if (PetManager.Instance.GetSkillPoint() < 1)
        {
            PetBasicUIViewModel.Instance!.OnSPBtnBuyUp();
        }
        else if (!PetEvoGlobal.IsEnoughMaterail(talent, next))
        {
            LinkNavigationManager.ItemNotEnoughToLink(PetEvoGlobal.GetTianFuDengJiGuiZeRow(talent, next)!.item[0], true, null, true);
        }
        else
        {
            raised = (talent, next);
            PetManager.Instance.SendPetTalentTrainReq(PetBasicUIViewModel.PetUID, talent);
        }
    }

    /// <summary>The pet shows what it does.</summary>
    public void PlayPetSKill(int talent)
    {
        if (DataReader<ChongWuTianFu>.Get(talent) is { parameter: [var skill, ..] } && DataReader<Pet>.Get(PetID) is { } row)
        {
            PetBasicUIView.Instance!.Stage.SetModelWithSkill(PetManagerBase.GetSelfPetModel(row), skill);
        }
    }

    public void OnDownTip(int talent) =>
        PetEvoTip.OpenView()?.Init(PetID, talent, PetEvoGlobal.GetIds(PetID, Kind).IndexOf(talent));

    public void OnUpTip() => UIManagerControl.Instance.HideUI("PetEvoTip");

    protected override void InitUI()
    {
        base.InitUI();
        cells = FindComponent<ListPool>("Talents");
    }

    protected override void UpdateDataUI() => Initialise();

    /// <summary>It may be left with a finger still on a talent.</summary>
    protected override void OnDisable()
    {
        OnUpTip();
        base.OnDisable();
    }
}

/// <summary>Skills, which are trained.</summary>
public class PetEvoSkillUI : PetEvo
{
    protected override int Kind => 1;
}

/// <summary>What works by itself once its star is there.</summary>
public class PetEvoNaturalUI : PetEvo
{
    protected override int Kind => 2;
}
