using System.Globalization;
using ItemRarity = Vexa.Game.CareerModes.MyPlayerItem.ItemRarity;

namespace Vexa.Game.Online;

/// <summary>A pair of shoes for one player, or something in the bag that helps all ten.</summary>
[SavedRecord]
public sealed class DungeonItem
{
    private const float BestShooting = 0.8f;

    public string Id = RandomExtension.GenerateShortId();
    public string Name = "";
    public string Description = "";
    public ItemRarity Rarity;
    public BonusType Type;

    /// <summary>A share of what the player can, and for his defense points of its rating.</summary>
    public float BonusValue;

    /// <summary>The code of a rule that holds in the run's matches.</summary>
    public int GameModifier;

    public enum BonusType
    {
        Shooting = 0,
        Shooting3 = 1,
        Rebounds = 2,
        Passing = 3,
        Defense = 4,
        GameModifier = 5,
    }

    /// <summary>Both teams play by changed rules, and passing alone wins nothing.</summary>
    public bool IsTrifle => Type == BonusType.GameModifier || DungeonSchool.IsTrifle((int)Type);

    /// <summary>"Shooting +2%", "Defense +3 points", or what a rule changes.</summary>
    public string GetEffectsLabel(IStringProvider provider)
    {
        if (Type == BonusType.GameModifier)
        {
            return provider.GetStringArray("mp_modifiers_descriptions")[GameModifier];
        }

        string skill = provider.GetString(Type switch
        {
            BonusType.Shooting3 => "draft_3shooting",
            BonusType.Rebounds => "draft_rebounds",
            BonusType.Passing => "draft_passing",
            BonusType.Defense => "draft_defense",
            _ => "draft_shooting",
        });
        (string unit, double value) = Type == BonusType.Defense ? ("mp_dungeon_effect_points", BonusValue) : ("mp_dungeon_effect_percent", BonusValue * 100.0);
        return provider.GetString(unit, skill, Math.Round(value, 2).ToString("0.##", CultureInfo.CurrentCulture));
    }

    /// <summary>Makes a player of a run better. What changes the rules does nothing for him alone.</summary>
    public void Help(BasketballPlayer player)
    {
        double factor = 1 + BonusValue;
        switch (Type)
        {
            case BonusType.Shooting:
                player.BaseFieldGoalPercentage = Math.Min(player.BaseFieldGoalPercentage * factor, BestShooting);
                break;
            case BonusType.Shooting3:
                player.Base3FieldGoalPercentage = Math.Min(player.Base3FieldGoalPercentage * factor, BestShooting);
                break;
            case BonusType.Rebounds:
                player.BaseOffenseReboundsPerGame *= factor;
                player.BaseDefenseReboundsPerGame *= factor;
                break;
            case BonusType.Passing:
                player.BaseAssistsPerGame *= factor;
                break;
            case BonusType.Defense:
                player.DefenseRating += BonusValue.TruncateToInt();
                break;
        }
    }
}
