/*
 * Runs the countdown of the stay on the three pet buttons and marks each button with its pet's
 * type. InitPets fetches the parts out of the buttons in skillBtn, so InitSkills must have run
 * before it. The arrays share one index, the pet's slot from 0 to 2. A countdown is ended by
 * ResetPetCountDown, which clears shell, number and background, or by the PetCountDownEnd event,
 * whose handler only hides the background.
 */
using GameData;

namespace Game;

// How long the pets stay: a shell around their buttons that shrinks, and seconds.
public partial class BattleUI
{
    private const int PetSlots = 3;

    private readonly CDControl[] petShell = new CDControl[PetSlots];
    private readonly PetFightCutDown[] petTimeCountDown = new PetFightCutDown[PetSlots];
    private readonly Image[] petType = new Image[PetSlots];
    private readonly SceneObject[] petNumberBg = new SceneObject[PetSlots];
    private PetTipsFX petTipsFX;

    /// <param name="time">milliseconds from beginning to end</param>
    /// <param name="percentage">what is left of them, of 1</param>
    public void SetPetCountDown(int index, float time, float percentage)
    {
        if (index is < 0 or >= PetSlots)
        {
            return;
        }
        if (time == 0 || percentage <= 0)
        {
            ResetPetCountDown(index);
            return;
        }
        // The shell gets the whole stay in seconds and the share left, the number gets the
        // milliseconds left: 20000 at 0.25 become 20 and 0.25 here, and 5000 below.
        petShell[index].SetCD(time / 1000, percentage, null);
        UpdatePetBtnBgState(index, true);
        petTimeCountDown[index].SetCutDown(time * percentage, true);
    }

    public void ResetPetCountDown(int index)
    {
        if (index is >= 0 and < PetSlots)
        {
            petShell[index].ResetCD();
            petTimeCountDown[index].Hidden();
            UpdatePetBtnBgState(index, false);
        }
    }

    public void SetAllPetCountDown(XDict<int, KeyValuePair<float, DateTime>> petCountDown)
    {
        for (var i = 0; i < petCountDown.Count; i++)
        {
            // Key holds the whole time, and GetRemaining turns the pair into the share left; a
            // share of 0 or less ends in a reset.
            SetPetCountDown(petCountDown.Keys[i], petCountDown.Values[i].Key, BattleBlackboard.GetRemaining(petCountDown.Values[i]));
        }
    }

    public void ClearPetCountDown()
    {
        for (var i = 0; i < PetSlots; i++)
        {
            ResetPetCountDown(i);
        }
    }

    public void UpdatePetBtnBgState(int index, bool isShow) => Utils.SetTransformZOn(petNumberBg[index].Transform, isShow);

    private void OnPetCountDownEnd(int index) => UpdatePetBtnBgState(index, false);

    private void InitPets()
    {
        for (var i = 0; i < PetSlots; i++)
        {
            var button = skillBtn[BattleUIButtonID.BtnFuse1 + i];
            petShell[i] = FindChildComponent<CDControl>(button.Transform, "IconShell")!;
            petTimeCountDown[i] = button.CountDown!;
            petType[i] = FindChildComponent<Image>(button.Transform, "Type")!;
            petNumberBg[i] = button.Transform.Find("NumImageBg")!.SceneObject;
        }
        petTipsFX = FindComponent<PetTipsFX>("PetTipsFX");
        petTipsFX.Init(Enumerable.Range(BattleUIButtonID.BtnFuse1, PetSlots).Select(key => skillBtn[key].Transform));
    }

    /// <summary>What the pet there is good for.</summary>
    private void ShowPetType(int slot)
    {
        // An empty slot or a pet without a data row leaves the sprite as it was; a function of 2
        // picks fight_pet_biaoshi2.
        if (PetManager.Instance.GetPetBattleInfo(InstanceManager.CurrentInstanceType).ElementAtOrDefault(slot) is { } pet && DataReader<Pet>.Get(pet.petId) is { } row)
        {
            ResourceManager.SetIconSprite(petType[slot], $"fight_pet_biaoshi{row.function}");
        }
    }
}
