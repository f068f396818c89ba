using GameData;
using Package;

namespace Game;

/// <summary>The formations, and what the one for the next fight gives the role.</summary>
public class PetFormationUI : UIBase<PetFormationUI>
{
    private const int LockedText = 510100;
    private const int MostLinks = 3;

    private readonly List<PetFormationUnit> m_petFormation = [];

    private static PetManager Pets => PetManager.Instance;

    private static List<int> Levels => PetManagerBase.GetFormationLvs();

    public void RefreshUI()
    {
        for (var i = 0; i < m_petFormation.Count; i++)
        {
            m_petFormation[i].ShowOpen(IsOpen(i), Levels.ElementAtOrDefault(i));
            m_petFormation[i].ShowCurrentFormationFlag(Pets.CurrentFormationID == i + 1);
            m_petFormation[i].SetPetItems(MembersOf(i + 1), Pets.IsFormationFromInstance ? PetManagerBase.IsPetLimit : null);
        }
        RefreshRight(Pets.CurrentFormationID);
    }

    protected override void InitUI()
    {
        base.InitUI();
        for (var i = 1; FindIfExist("Formation" + i) is { } card; i++)
        {
            var number = i;
            var unit = card.GetComponent<PetFormationUnit>()!;
            unit.AwakeBase(Foundation.Core.Databinding.BindingContext.BindingContextMode.None, false);
            unit.SetAction(() => OnClickFormation(number), () => OnClickBtnChange(number));
            m_petFormation.Add(unit);
        }
    }

    protected override void AddListeners()
    {
        Listen(PetManager.MEventNames.PetFormationHaveChange, RefreshUI);
        Listen(EventNames.OnGetSetCurFormationIdRes, RefreshUI);
        Listen(DungeonManagerEvent.PetDragDropItemOnDrag, TakeOrders);
    }

    protected override void UpdateDataUI() => RefreshUI();

    /// <summary>They come to a fight in the order of their places.</summary>
    private void TakeOrders()
    {
        var isNew = false;
        for (var i = 0; i < m_petFormation.Count; i++)
        {
            var order = m_petFormation[i].Order.ToList();
            if (!order.SequenceEqual(Pets.GetMembers(i + 1)))
            {
                Pets.SendMsgPetFormation(i + 1, order);
                isNew = true;
            }
        }
        if (!isNew)
        {
            RefreshUI();
        }
    }

    private static List<PetInfo> MembersOf(int formation) => [.. Pets.GetMembers(formation).Select(Pets.GetPetInfo).OfType<PetInfo>()];

    private static bool IsOpen(int index) => EntityWorld.Instance.EntSelf?.Lv >= (Levels.Count > index ? Levels[index] : int.MaxValue);

    private static void OnClickFormation(int number)
    {
        if (CheckOpen(number))
        {
            Pets.SendSetCurFormationIdReq(number);
        }
    }

    private static void OnClickBtnChange(int number)
    {
        if (CheckOpen(number))
        {
            PetSelectUI.OpenView()?.RefreshUIIsInstance(number);
        }
    }

    private static bool CheckOpen(int number)
    {
        if (!IsOpen(number - 1))
        {
            Toast.Show(LockedText);
            return false;
        }
        return true;
    }

    private void RefreshRight(int formationID)
    {
        Pets.GetFormationAddAttrValue(formationID, out var attack, out var defence, out var health);
        ShowProperty(1, AttrType.Atk, attack);
        ShowProperty(2, AttrType.Defence, defence);
        ShowProperty(3, AttrType.HpLmt, health);
        var kinds = MembersOf(formationID).ConvertAll(static pet => pet.petId);
        var linked = DataReader<ChongWuJiBan>.DataList.FindAll(row => row.linkedPetId.Count > 0 && row.linkedPetId.TrueForAll(kinds.Contains));
        ShowPart("NoLink", linked.Count == 0);
        for (var i = 1; i <= MostLinks; i++)
        {
            var link = linked.ElementAtOrDefault(i - 1);
            ShowPart("linkedPet" + i, link != null);
            if (link != null)
            {
                SetText("Title" + i, Words.Of(link.name));
                SetText("Content" + i, string.Join("  ", AttrUtility.GetAllStandardAddDesc(link.linkedAttrId)));
            }
        }
    }

    private void ShowProperty(int line, AttrType type, int value) =>
        FindComponent<PetBasicAttr>("Property" + line).Show(AttrUtility.GetAttrName(type), "", "+" + value);
}
