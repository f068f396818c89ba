namespace Game;

/// <summary>Cards that lie on each other: the front one is whole, of some behind it one sees the edges.</summary>
public class CardDeck : Behaviour
{
    private const float Edge = 7;
    private const int MostEdges = 2;

    /// <summary>Seconds in which one can read a card. Who has let it lie for so long doesn't want it now.</summary>
    private const float Patience = 30;

    private readonly List<EquipRecommendItem> cards = [];

    private string? frontName;

    /// <summary>Seconds for which the front card could be read.</summary>
    private float lain;

    /// <summary>A card waits for its answer.</summary>
    public bool IsProposing => lain < Patience && SceneObject.GetComponentInChildren<EquipRecommendItem>() is { SceneObject.ActiveInHierarchy: true };

    protected override void LateUpdate()
    {
        cards.Clear();
        SceneObject.GetComponentsInChildren(false, cards);
        CountPatience();
        for (var i = 0; i < cards.Count; i++)
        {
            var before = cards.Count - 1 - i;
            var (card, place) = ((RectTransform)cards[i].Transform, new Vector2(-Edge, Edge) * Math.Min(before, MostEdges));
            cards[i].IsInFront = before == 0;
            if (card.AnchoredPosition != place)
            {
                card.AnchoredPosition = place;
            }
        }
    }

    private void CountPatience()
    {
        var name = cards.Count > 0 ? cards[^1].ItemNameContent : null;
        if (name != frontName)
        {
            (frontName, lain) = (name, 0);
        }
        else if (lain < Patience && !GuideManager.IsBehindWindow())
        {
            lain += FrameClock.UnscaledDeltaTime;
        }
    }
}
