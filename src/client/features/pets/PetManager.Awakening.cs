using GameData;
using Package;
using static Game.PanelWakenUI;

namespace Game;

/// <summary>The awakening of grown pets.</summary>
public partial class PetManager
{
    private readonly Dictionary<long, WakenData> m_PetWakenInfoDic = [];

    /// <summary>Of the pet in the window; null before the server has told it.</summary>
    public WakenData? PetWakenInfo => m_PetWakenInfoDic.GetValueOrDefault(PetBasicUIViewModel.PetUID);

    /// <summary>The stone that it awakens with.</summary>
    public int FragmentId => DataReader<PetAwaken>.DataList.Find(static row => row.id == PetBasicUIViewModel.PetID)?.itemId ?? 0;

    /// <summary>Asks once for each pet; answers keep it true afterwards.</summary>
    public void SendPetWakenInfoReq(long _petId)
    {
        if (m_PetWakenInfoDic.ContainsKey(_petId))
        {
            ShowAwakening(true);
        }
        else
        {
            Ask(new PetAwakanInfoReq { petId = _petId });
        }
    }

    public void SendPetWakenReq(long _petId) => VitalSend(new PetAwakanReq { petId = _petId });

    public void SendPetFragmentsExchangeReq(int _itemId, int _num) =>
        VitalSend(new PetAwakanFragmentExchangeReq { itemId = _itemId, num = _num });

    private static void ShowAwakening(bool isInit)
    {
        if (UIManagerControl.Instance.IsOpen("PanelWaken"))
        {
            PanelWakenUI.Instance?.RefreshUI(isInit);
        }
        Window?.CheckPetWakenBadge();
    }

    private void AddAwakening()
    {
        Answer<PetAwakanInfoRes>(down =>
        {
            m_PetWakenInfoDic[down.petId] = new WakenData(down);
            ShowAwakening(true);
        });
        NetworkManager.AddListenEvent<PetAwakanRes>(OnPetWakenRes, ServerType.Data);
        Answer<PetAwakanFragmentExchangeRes>(static _ =>
        {
            ShowAwakening(true);
            Window?.RefreshUpgradeUI();
        });
        Answer<PushPetAwakanFragmentInfo>(down =>
        {
            FragmentExchangeList.Clear();
            FragmentExchangeList.AddRange(down.exchangeInfo);
        });
    }

    /// <summary>A refusal names the thing that is missing.</summary>
    private void OnPetWakenRes(short state, PetAwakanRes? down)
    {
        if (state != Status.SUCCESS || down == null)
        {
            StateManager.Instance.StateShow(state, down?.itemId ?? 0);
            return;
        }
        m_PetWakenInfoDic[down.petId] = new WakenData(down);
        if (down.petInfo is { } pet)
        {
            Window?.ShowAwakened(GetPetInfo(pet.id), pet);
            Store(pet);
        }
        ShowAwakening(false);
        UpdatePetEvoUI();
    }
}
