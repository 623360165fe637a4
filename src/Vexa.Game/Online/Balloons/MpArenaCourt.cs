namespace Vexa.Game.Online;

/// <summary>A court that hangs under a balloon.</summary>
public sealed class MpArenaCourt
{
    public string Id { get; init; } = RandomExtension.GenerateShortId();

    /// <summary>The key of its name.</summary>
    public string Name { get; init; } = "";

    /// <summary>Its picture's name.</summary>
    public string Image { get; init; } = "air.court";

    /// <summary>The floor and what is painted on it.</summary>
    public string FloorColor { get; init; } = "";
    public string PaintColor { get; init; } = "";

    /// <summary>The two colours of its balloon.</summary>
    public string BalloonColor { get; init; } = "";
    public string StripeColor { get; init; } = "";

    public bool IsStreetGame { get; init; }

    /// <summary>The rules that differ there, as <see cref="BasketGameConfig.GetConfigFromModifier"/> knows them.</summary>
    public List<int> Modifiers { get; init; } = [];

    /// <summary>Nothing where the usual ones hold.</summary>
    public BasketGameConfig? CreateRules()
    {
        if (Modifiers.Count == 0)
        {
            return null;
        }

        BasketGameConfig rules = BasketGameConfig.GetConfigFromModifier([.. Modifiers]);
        rules.IsStreetGame = IsStreetGame;
        return rules;
    }
}
