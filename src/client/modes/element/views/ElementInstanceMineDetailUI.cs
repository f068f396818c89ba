using GameData;

namespace Game;

/// <summary>A mine: to be won first, with the pets that would go along; then a pet can work there.</summary>
public class ElementInstanceMineDetailUI : UIBase<ElementInstanceMineDetailUI>
{
    private const int ProduceTitle = 502312;
    private const int RateText = 502318;
    private const int TakenText = 502313;
    private const int HeldText = 502314;
    private const int CallBackTitle = 502306;
    private const int CallBackText = 502305;

    private string blockID = "";

    private static ElementInstanceManager Manager => ElementInstanceManager.Instance;

    public static void Open(string blockID)
    {
        if (OpenView() is { } view)
        {
            view.blockID = blockID;
            view.RefreshUI();
        }
    }

    public void RefreshUI()
    {
        RefreshDes();
        RefreshPet();
        if (Manager.GetBlockInfo(blockID) is { isChallenge: false })
        {
            (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI();
        }
        else
        {
            ClosePage();
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        SetText("TextProduceTitle", Words.Of(ProduceTitle));
        OnSingle("BtnFight", OnClickBtnFight);
        On("BtnChoosePet", () => ElementInstancePetChooseUI.Open(blockID));
        On("BtnOut", OnClickBtnOut);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGetSelectPetToMiningRes, CloseIfOpen);
        Listen(EventNames.OnGetEvacuatePetRes, RefreshIfOpen);
        Listen(EventNames.OnGetMineInfoChangedNty, RefreshIfOpen);
    }

    protected override void UpdateDataUI() => SetAsLastSibling();

    private void CloseIfOpen()
    {
        if (isVisible)
        {
            Close();
        }
    }

    private void RefreshIfOpen()
    {
        if (isVisible)
        {
            RefreshUI();
        }
    }

    private void RefreshDes()
    {
        if (Manager.GetBlockInfo(blockID) is not { } block || DataReader<YKuangJingKu>.Get(block.incidentTypeId) is not { } mine)
        {
            return;
        }
        SetText("TextMineName", mine.holdName);
        SetText("TextProduce", $"{ElementInstanceMineObj.RateOf(mine, Manager.GetMinePet(blockID)?.petId ?? 0)}{Words.Of(RateText)}");
        ResourceManager.SetSprite(FindComponent<Image>("ImageMineProduce"), GameDataUtils.GetItemIcon(mine.item[0]));
        ResourceManager.SetSprite(FindComponent<Image>("ImageMineIcon"), GameDataUtils.GetIcon(mine.icon));
    }

    private void RefreshPet()
    {
        var isTaken = Manager.GetBlockInfo(blockID) is { isChallenge: true };
        var pet = isTaken && Manager.GetMinePet(blockID) is { } mine ? PetManager.Instance.GetPetInfo(mine.petId) : null;
        SetText("TextDesFight", Words.Of(isTaken ? TakenText : HeldText));
        ShowPart("BtnFight", !isTaken);
        ShowPart("BtnChoosePet", isTaken);
        ShowPart("BtnOut", pet != null);
        ShowPart("PetIcon", pet != null);
        if (pet != null)
        {
            ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), PetManagerBase.GetSelfPetIcon2(DataReader<Pet>.Get(pet.petId)!));
            ResourceManager.SetSprite(FindComponent<Image>("ImageFrame"), PetManager.GetPetFrame01(pet.star));
        }
    }

    private void OnClickBtnFight()
    {
        if (Manager.m_elementCopyLoginPush is { exploreEnergy: < 1 })
        {
            Manager.BuyRecovery();
        }
        else
        {
            Manager.SendStartToFightReq(blockID, Close);
        }
    }

    private void OnClickBtnOut() => Dialog.Ask(CallBackText, () => Manager.SendEvacuatePetReq(blockID), title: CallBackTitle);
}
