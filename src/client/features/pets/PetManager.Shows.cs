using GameData;
using Package;

namespace Game;

/// <summary>Moments to remember: a pet has come, or has grown.</summary>
public partial class PetManager
{
    /// <summary>Those that the player hasn't been shown yet.</summary>
    private readonly List<ObtainPet> ObtainPetNtys = [];

    /// <param name="decompose_star">of the one that became fragments</param>
    /// <param name="exist">the player had one of its kind</param>
    /// <param name="replace">which had fewer stars</param>
    /// <param name="petName">the one that is called by name then</param>
    public readonly record struct ObtainPet(int petId, int obtain_star, int decompose_star = 0, bool exist = false, bool replace = false, string petName = "");

    /// <summary>A lottery shows by itself what it gives.</summary>
    public static bool IsLuckDrawing => LuckDrawManager.Instance.IsDrawing;

    /// <summary>Behind the last one.</summary>
    public Action? mPetObtainUIFinishedCallback { get; private set; }

    /// <summary>Shows a pet as soon as the player can look at it.</summary>
    public void JustObtainPetNty(ObtainPet pet, Action? finishedCallback)
    {
        mPetObtainUIFinishedCallback = finishedCallback;
        ObtainPetNtys.Add(pet);
        UIQueueManager.Instance.WhenInTown(EntityWorld.Instance.EntSelf is { IsInBattle: true }, () =>
        {
            if (!CheckObtainPetNty(true))
            {
                UIQueueManager.Instance.GoOn();
            }
        });
    }

    /// <param name="needuiclose">leaves an open one to show the next by itself</param>
    /// <returns>false when there is none to show</returns>
    public bool CheckObtainPetNty(bool needuiclose)
    {
        if (ObtainPetNtys.Count == 0 || (needuiclose && UIManagerControl.Instance.IsOpen("PetObtainUI")))
        {
            return false;
        }
        var pet = ObtainPetNtys[0];
        ObtainPetNtys.RemoveAt(0);
        (UIManagerControl.Instance.OpenUI("PetObtainUI", UINodesManager.TopUIRoot) as PetObtainUIView)?.SetPetInfo(pet);
        return true;
    }

    /// <summary>Talents of the pet in the window have changed.</summary>
    public void UpdatePetEvoUI()
    {
        foreach (var view in new[] { "PetEvoSkillUI", "PetEvoNaturalUI" })
        {
            if (UIManagerControl.Instance.IsOpen(view))
            {
                (UIManagerControl.Instance.GetUIIfExist(view) as PetEvo)?.Initialise();
            }
        }
    }

    private void OnObtainPetNty(ObtainPetNty down)
    {
        var pet = down.petInfo;
        var own = GetOwnPet(pet.petId);
        var star = down.getStar > 0 ? down.getStar : pet.star;
        Store(pet);
        if (IsLuckDrawing || DataReader<Pet>.Get(pet.petId) is not { } row)
        {
            return;
        }
        var replaces = own?.star < star;
        JustObtainPetNty(
            own == null ? new ObtainPet(pet.petId, star) : new ObtainPet(pet.petId, star, replaces ? own.star : star, true, replaces, GetPetName(row, replaces ? star : own.star)),
            null);
    }

    private void SuccessPanelOfPetStarUp(PetInfo? petOld, PetInfo petNew)
    {
        if (petOld != null && DataReader<Pet>.Contains(petNew.petId))
        {
            UpgradeUIView.Open(petOld, petNew, CreateChangeAttrsOfNew(petOld, petNew));
        }
    }
}
