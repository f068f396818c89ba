/*
 * Lets a particle effect be placed at a node of a view, picked from the game's tables.
 * RefreshNames has to run first, since it groups the node names by view; setting CurrentUI then
 * fills Nodes through CurrentState and SetNodes. With CurrentNode chosen as well, ResetPosition
 * opens the view, looks the node up and moves the effect there.
 */
using GameData;

namespace Game;

/// <summary>For who makes effects of views: opens a view and puts an effect at one of the nodes that the tables name.</summary>
public class FXNodeManager : Behaviour
{
    public EffectType FXType;
    public Transform? FXParticle;
    public int UIFxId;

    /// <summary>Nodes by view.</summary>
    private readonly Dictionary<string, List<string>> mFXNodeTable = [];

    public enum State
    {
        SelectedUI = 0,
        SelectedNode = 1,
    }

    public enum EffectType
    {
        Particle = 0,
    }

    /// <summary>Views that have such nodes.</summary>
    public List<string> UINames { get; } = [];

    /// <summary>Those of the chosen view.</summary>
    public List<string> Nodes { get; } = [];

    public string CurrentNode { get; set; } = "";

    public string CurrentUI
    {
        get;
        set
        {
            field = value;
            // Comes after the field is assigned, because this setter runs SetNodes, which looks up
            // CurrentUI.
            CurrentState = State.SelectedNode;
        }
    } = "";

    public State CurrentState
    {
        get;
        set
        {
            field = value;
            if (value == State.SelectedNode)
            {
                SetNodes();
            }
        }
    }

    public void RefreshNames()
    {
        // Nodes stays empty after this until a view is selected again.
        Nodes.Clear();
        UINames.Clear();
        mFXNodeTable.Clear();
        foreach (var row in DataReader<FXNodeTable>.DataList)
        {
            // A row whose view is not in the name table is left out.
            if (GameTables.Instance.Row<UINameTable>(row.uiId) is not { } view)
            {
                continue;
            }
            // Only the first row of a view adds its name, so three rows of one view give one name
            // and three nodes.
            if (!mFXNodeTable.TryGetValue(view.name, out var nodes))
            {
                mFXNodeTable.Add(view.name, nodes = []);
                UINames.Add(view.name);
            }
            nodes.Add(row.nodeName);
        }
    }

    public void SetNodes()
    {
        // For a view without nodes the list keeps what it held.
        if (mFXNodeTable.TryGetValue(CurrentUI, out var nodes))
        {
            Nodes.Clear();
            Nodes.AddRange(nodes);
        }
    }

    public void ResetPosition()
    {
        if (FXType == EffectType.Particle)
        {
            ResetPosition2Particle();
        }
    }

    public void ResetPosition2Particle()
    {
        if (FXParticle == null || CurrentUI.Length == 0)
        {
            Debuger.Error(FXParticle == null ? "FX is null" : "CurrentUI is null");
            return;
        }
        // The false copies the position only and does not make the effect a child of the node. If
        // no parent was found, the tool logs an error and moves nothing.
        FXNodeTool.ResetPosition(FXParticle, GetParentNode(), false);
    }

    public Transform? GetParentNode()
    {
        var root = SceneObject.Find("UICanvas")?.Transform;
        // The finder is checked first, so without one no view is opened.
        if (GetComponent<BaseUIBehaviour>() is not { } finder || UIManagerControl.Instance.OpenUI(CurrentUI, root, false, UIType.NonPush) is not { } view)
        {
            return null;
        }
        // The finder must take in the opened view's nodes before it can look one up by name.
        finder.FillTransform2Editor(view.Transform);
        return finder.FindTransform(CurrentNode);
    }
}
