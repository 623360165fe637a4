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

    /// <param name="provider">Knows the window's texts.</param>
    /// <param name="shouldMultiplyEffect">Writes a share as per cent.</param>
    public string GetEffectsLabel(IStringProvider provider, bool shouldMultiplyEffect)
    {
        if (Type == BonusType.GameModifier)
        {
            return provider.GetString("mp_dungeon_perk_game_modifier", provider.GetStringArray("mp_modifiers")[GameModifier]);
        }

        string skill = provider.GetString(Type switch
        {
            BonusType.Shooting3 => "draft_3shooting",
            BonusType.Rebounds => "draft_rebounds",
            BonusType.Passing => "draft_passing",
            BonusType.Defense => "draft_defense",
            _ => "draft_shooting",
        });
        double value = shouldMultiplyEffect && Type != BonusType.Defense ? BonusValue * 100.0 : BonusValue;
        return $"+{Math.Round(value, 2).ToString("0.##", CultureInfo.CurrentCulture)} {skill}";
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
