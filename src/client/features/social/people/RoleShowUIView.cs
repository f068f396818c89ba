using Package;
using Names = Game.RoleShowUIViewModel.Names;

namespace Game;

/// <summary>Another player among what he wears, and beside him his numbers or his pets.</summary>
public class RoleShowUIView : UIBase<RoleShowUIView>
{
    private const int Title = 110014;
    private const int Parts = 10;

    private static readonly string[] Pages = ["ActorPropertyUI", "RoleShowPetFormationUI"];

    private TabRow tabs;

    public static void Open(FindBuddyRes down)
    {
        if (down.info == null)
        {
            return;
        }
        UIManagerControl.Instance.HideUI("ChatUI");
        UIManagerControl.Instance.OpenUI("RoleShowUI", UINodesManager.NormalUIRoot, true, UIType.FullScreen);
        RoleShowUIViewModel.Instance?.Show(down);
        Instance?.tabs.Choose(0);
    }

    public void ShowPieces(List<WearEquipInfo> worn)
    {
        for (var part = 1; part <= Parts; part++)
        {
            FindComponent<Item2RoleShow>("BtnPart" + part).ShowEquipItem(worn.Find(piece => piece.type == part));
        }
    }

    public void ShowModel(ExteriorArithmeticUnit? look)
    {
        if (look != null)
        {
            FindComponent<DressedModel>("RawImageActor").Show(look);
        }
        ShowPart("RawImageActor", look != null);
    }

    protected override void InitUI()
    {
        base.InitUI();
        tabs = FindTabs("Tab_", OpenTab);
        for (var part = 1; part <= Parts; part++)
        {
            SetText($"BtnPart{part}Caption", Words.Of(EquipGlobal.PartName((EquipLibType.ELT)part)));
        }
    }

    protected override void DataBinding()
    {
        BindText("TextName", Names.Attr_TextName);
        BindText("TextLV", Names.Attr_TextLv);
        BindText("FightNum", Names.Attr_TextPower);
    }

    /// <summary>Also when the player comes back from what has covered it.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        if (RoleShowUIViewModel.Instance is { Shown: { } shown } model)
        {
            ShowPieces(shown.equipInfos);
            ShowModel(model.ExteriorUnit);
            tabs.Choose(0);
        }
    }

    private void OpenTab(int tab)
    {
        var page = OpenPage(Pages[tab], "Page");
        (page as ActorPropertyUI)?.RefreshUI(RoleShowUIViewModel.Instance!.Shown!);
        (page as RoleShowPetFormationUI)?.RefreshUI();
    }
}
