using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>Makes a picture of a view or a model from the built content, as the game would show it.</summary>
public static class Preview
{
    /// <param name="names">A view, model or scene, then perhaps the animation state and how far it is, from 0 to 1.</param>
    public static int Show(OutputFolder output, string[] names, string picture)
    {
        using var host = new EngineHost(new HostOptions { Title = names[0] });
        foreach (var bundle in output.Bundles)
        {
            AssetBundle.LoadFile(bundle);
        }
        if (AssetBundle.Find<SceneAsset>(AssetPaths.Scenes + names[0]) is { } scene)
        {
            ShowScene(scene, names);
            host.StepSeconds(0.2f);
            host.SavePicture(picture);
            return 0;
        }
        var template = new[] { AssetPaths.Views, AssetPaths.Reserved, AssetPaths.Skeletons, AssetPaths.Models, AssetPaths.Props, AssetPaths.Effects }
            .Select(folder => AssetBundle.Find<SceneObject>(folder + names[0]))
            .FirstOrDefault(found => found is not null);
        if (template is null)
        {
            Console.Error.WriteLine($"There is no view or model '{names[0]}'.");
            return 1;
        }
        if (template.Transform is RectTransform)
        {
            ShowView(template, names);
        }
        else
        {
            ShowModel(template, names);
        }
        host.StepSeconds(0.2f);
        host.SavePicture(picture);
        return 0;
    }

    /// <summary>From behind the place of arrival, or from x, y, z with the angles down and round.</summary>
    private static void ShowScene(SceneAsset scene, string[] names)
    {
        Scenes.Source = _ => scene;
        Scenes.Load(names[0]);
        LightMaps.Current = AssetBundle.Find<Texture>($"{AssetPaths.LightMaps}{names[0]}_far") is { } light ? [light] : [];
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.FieldOfView = 45;
        var view = names.Length > 1 ? Array.ConvertAll(names[1].Split(','), n => float.Parse(n, CultureInfo.InvariantCulture)) : [0, 5, -20, 12, 0];
        camera.Transform.Position = new Vector3(view[0], view[1], view[2]);
        camera.Transform.EulerAngles = new Vector3(view[3], view[4], 0);
    }

    private static void ShowView(SceneObject template, string[] names)
    {
        var canvas = new SceneObject("Canvas", typeof(RectTransform));
        canvas.AddComponent<Canvas>();
        canvas.AddComponent<CanvasScaler>();
        var back = new SceneObject("Back", typeof(RectTransform));
        back.Transform.SetParent(canvas.Transform, false);
        Fill((RectTransform)back.Transform);
        back.AddComponent<Image>().Color = Color.FromBytes(70, 92, 110);
        var view = EngineObject.Instantiate(template, canvas.Transform);
        view.SetActive(true);
        view.GetComponentsInChildren<CanvasGroup>().ForEach(group => group.Alpha = 1);
        view.GetComponentsInChildren<SkeletalEffectPlayer>().ForEach(effect => effect.AnimationName = names.ElementAtOrDefault(1) ?? "idle");
        view.GetComponentsInChildren<RawImage>().ForEach(image => image.Enabled = image.Texture is not null);
    }

    private static void Fill(RectTransform rect) => (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);

    /// <summary>weapon_slot=weapon_4_1 puts one model on a node of the other.</summary>
    private static void Hang(SceneObject model, string[] hung)
    {
        var node = model.GetComponentsInChildren<Transform>(true).Find(t => t.Name == hung[0]);
        if (node is not null && AssetBundle.Find<SceneObject>(AssetPaths.Models + hung[1]) is { } thing)
        {
            EngineObject.Instantiate(thing, node);
        }
    }

    private static void ShowModel(SceneObject template, string[] names)
    {
        var states = Array.FindAll(names, n => !n.Contains('='));
        var sun = new SceneObject("Sun");
        sun.AddComponent<Light>();
        sun.Transform.EulerAngles = new Vector3(42, -35, 0);
        var model = EngineObject.Instantiate(template);
        model.Transform.EulerAngles = new Vector3(0, 155, 0);
        foreach (var hung in names.Where(n => n.Contains('=')))
        {
            Hang(model, hung.Split('='));
        }
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.Transform.Position = new Vector3(0, 1.25f, -3.6f);
        camera.Transform.EulerAngles = new Vector3(6, 0, 0);
        camera.FieldOfView = 34;
        camera.ClearMode = ClearMode.Color;
        camera.BackgroundColor = Color.FromBytes(96, 120, 140);
        if (states.Length > 1 && model.GetComponentInChildren<Animator>() is { } animator)
        {
            animator.Speed = 0;
            animator.Play(states[1], states.Length > 2 ? float.Parse(states[2], CultureInfo.InvariantCulture) : 0);
        }
    }
}
