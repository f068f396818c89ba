using Engine;
using Game;
using GameData;
using Play;

namespace ViewGallery;

/// <summary>Goes from the login into the town, and opens each view where a player would meet it.</summary>
internal sealed class Gallery(EngineHost host, Person player, string folder, GalleryShare share)
{
    private const int LevelOfAllFeatures = 40;
    private const int FramesToSettle = 24;

    private readonly ViewCheck check = new();
    private int seen;

    /// <summary>The number of faults, which it has printed.</summary>
    public int Visit()
    {
        Directory.CreateDirectory(folder);
        player.WaitFor("the login view", () => player.Find("LoginUI") is not null, 60);
        Settle();
        Pass("LoginUI");
        UIManagerControl.Instance.HideUI("AnnouncementUI");
        foreach (var view in Samples.AtLogin)
        {
            Show(view);
        }
        EnterTown();
        foreach (var view in DataReader<UINameTable>.DataList.Select(row => row.name).Except(Samples.AtLogin).Except(Samples.Elsewhere))
        {
            Show(view);
        }
        if (share.Takes("ScreenEffects"))
        {
            (check.View, check.Expected) = ("the picture", ScreenEffects.Refused);
            new ScreenEffects(host, player, folder).Visit().ToList().ForEach(check.Add);
        }
        if (share.Takes("RoleListUI"))
        {
            ComeBack();
        }
        check.Faults.ForEach(fault => Console.Error.WriteLine("FAULT " + fault));
        Console.WriteLine($"{seen} views, {check.Faults.Count} faults; pictures in {folder}");
        return check.Faults.Count;
    }

    private void Show(string view)
    {
        if (!share.Takes(view))
        {
            return;
        }
        check.View = view;
        try
        {
            Samples.Open(view);
            Settle();
            Look(view);
            UIManagerControl.Instance.HideUI(view);
            player.Step(15);
        }
        catch (Exception e)
        {
            check.Add(e.Message);
        }
    }

    /// <summary>A view that stands on the way.</summary>
    private void Pass(string view)
    {
        if (share.Takes(view))
        {
            Look(view);
        }
    }

    private void Look(string view)
    {
        seen++;
        check.View = view;
        if (player.Find(view) is { } root)
        {
            check.Look(root);
        }
        else
        {
            check.Add("it doesn't open");
        }
        var picture = Path.Combine(folder, view + ".png");
        host.SavePicture(picture);
        if (!Samples.Dark.Contains(view))
        {
            check.LookAtPicture(picture);
        }
    }

    /// <summary>The list of roles stands only before those who have one.</summary>
    private void ComeBack()
    {
        check.View = "on the way back";
        ClientApp.Instance.ReInit();
        player.WaitFor("the login view", () => player.Find("LoginUI") is not null, 60);
        Settle();
        UIManagerControl.Instance.HideUI("AnnouncementUI");
        player.Click("Goto", "LoginUI");
        player.WaitFor("the list of roles", () => player.Find("RoleListUI") is not null);
        Settle();
        Look("RoleListUI");
    }

    private void EnterTown()
    {
        check.View = "on the way into the town";
        player.Click("Goto", "LoginUI");
        player.Step(20);
        player.TypeInto("User", "gallery");
        player.Click("Sure", "AccountUI");
        player.Step(20);
        player.Click("Goto", "LoginUI");
        player.WaitFor("the creation of a role", () => player.Find("SelectRoleUI") is not null);
        Settle();
        Pass("SelectRoleUI");
        player.Click("btnCreateRole");
        player.WaitFor("the loading view", () => player.Find("LoadingUI") is not null);
        player.Step(8);
        Pass("LoadingUI");
        player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && player.Find("LoadingUI") is null, 60);
        Settle();
        player.WaitFor("the end of the chapter's announcement", () => player.Find("ChapterUI") is null, 60);
        EntityWorld.Instance.EntSelf.Lv = LevelOfAllFeatures;
        Settle();
    }

    private void Settle() => player.Step(FramesToSettle);
}
