using System.Diagnostics;
using Game;
using GameData;
using Play;

namespace ViewGallery;

/// <summary>Goes from the login into the town, and opens each view where a player would meet it.</summary>
internal sealed class Gallery(EngineHost host, Person player, string folder, GalleryShare share, bool seesChanges)
{
    private const int LevelOfAllFeatures = 40;
    private const int FramesToSettle = 24;

    /// <summary>Some views copy the picture before them when they open, others show what a camera of their own has drawn.</summary>
    private const int FramesToDraw = 2;

    private readonly ViewCheck check = new();
    private int seen;

    /// <summary>The number of faults, which it has printed.</summary>
    public int Visit()
    {
        Directory.CreateDirectory(folder);
        WaitFor("the login view", () => player.Find("LoginUI") is not null);
        Settle();
        LookInPassing("LoginUI");
        UIManagerControl.Instance.HideUI("AnnouncementUI");
        foreach (var view in Samples.AtLogin)
        {
            Show(view);
        }
        EnterTown();
        foreach (var view in DataReader<UINameTable>.DataList.Select(row => row.name).Except(Samples.AtLogin).Except(Samples.Elsewhere).Concat(Samples.Pages))
        {
            Show(view);
        }
        if (share.Takes("ScreenEffects"))
        {
            (check.View, check.Expected) = ("the picture", ScreenEffects.Refused);
            new ScreenEffects(host, player, CloseAll, folder).Visit().ToList().ForEach(check.Add);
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
            if (EntityWorld.Instance.EntSelf is { } self && self.Lv < LevelOfAllFeatures)
            {
                self.Lv = LevelOfAllFeatures; // a view before may have needed another
            }
            Samples.Open(view);
            WaitForAnswer(view);
            Settle();
            CloseNews(view);
            Look(view);
            if (seesChanges && EntityWorld.Instance.EntSelf is not null)
            {
                new ChangeCheck(player, () => Pass(FramesToSettle), check.Add).Look(view);
            }
            CloseAll();
            Pass(15);
        }
        catch (Exception e)
        {
            check.Add(e.Message);
        }
    }

    /// <summary>The view, what it has opened and what lay under its page: only the login view or the town's own stay.</summary>
    private void CloseAll()
    {
        foreach (var view in EngineObject.FindObjectsOfType<UIBase>())
        {
            if (view.isVisible && UINodesManager.Is2DCanvasRoot(view.Transform.Parent) && !Samples.Standing.Contains(view.prefabName))
            {
                UIManagerControl.Instance.HideUI(view.prefabName);
            }
        }
    }

    private void CloseNews(string wanted)
    {
        while (Samples.OfLevels.FirstOrDefault(news => news != wanted && player.Find(news) is not null) is { } news)
        {
            UIManagerControl.Instance.HideUI(news);
            Settle();
        }
    }

    /// <summary>Some views open when the server has answered, which takes longer while others visit their share.</summary>
    private void WaitForAnswer(string view)
    {
        for (var start = Stopwatch.GetTimestamp(); player.Find(view.Split('.')[0]) is null && Stopwatch.GetElapsedTime(start) < Patience.Span;)
        {
            Pass(1);
        }
    }

    /// <summary>A view that stands on the way.</summary>
    private void LookInPassing(string view)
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
        if (player.Find(view.Split('.')[0]) is { } root)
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
        WaitFor("the login view", () => player.Find("LoginUI") is not null);
        Settle();
        UIManagerControl.Instance.HideUI("AnnouncementUI");
        player.Click("Goto", "LoginUI");
        WaitFor("the list of roles", () => player.Find("RoleListUI") is not null);
        Settle();
        Look("RoleListUI");
    }

    private void EnterTown()
    {
        check.View = "on the way into the town";
        player.Click("Goto", "LoginUI");
        Pass(20);
        player.TypeInto("User", "gallery");
        player.Click("Sure", "AccountUI");
        WaitFor("the creation of a role", () => player.Find("SelectRoleUI") is not null);
        Settle();
        LookInPassing("SelectRoleUI");
        player.TypeInto("inputField", "江南客"); // a drawn name can be that of somebody in town
        player.Click("btnCreateRole");
        WaitFor("the loading view", () => player.Find("LoadingUI") is not null);
        Pass(8);
        LookInPassing("LoadingUI");
        WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && player.Find("LoadingUI") is null);
        Settle();
        WaitFor("the end of the chapter's announcement", () => player.Find("ChapterUI") is null);
        Samples.Server.Do(static server => server.Players[0].Role.Level = LevelOfAllFeatures);
        WaitFor("the level of all features", static () => EntityWorld.Instance.EntSelf.Lv == LevelOfAllFeatures);
        Settle();
    }

    private void Settle()
    {
        player.Step(FramesToDraw);
        Pass(FramesToSettle - 2 * FramesToDraw);
        player.Step(FramesToDraw);
    }

    /// <summary>Without pictures.</summary>
    private void Pass(int frames) => WithoutPictures(() => player.Step(frames));

    private void WaitFor(string what, Func<bool> condition, float seconds = 60) => WithoutPictures(() => player.WaitFor(what, condition, seconds));

    private void WithoutPictures(System.Action steps)
    {
        host.Draws = false;
        steps();
        host.Draws = true;
    }
}
