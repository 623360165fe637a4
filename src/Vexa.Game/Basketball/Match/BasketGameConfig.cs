/*
 * Holds the switches and numbers that a match consults for its rules, and translates between them
 * and modifier codes. GetConfigFromModifier starts from the defaults and lets Apply set the fields
 * for each code in turn; GetConfigLabel goes the other way and asks IsInForce which codes the
 * fields amount to. The same code is also the index of a rule's title and text, so Apply,
 * IsInForce and both string arrays have to change together.
 */
namespace Vexa.Game.Basketball;

/// <summary>The rules of one match. They are read as it goes on, so a change holds from the next action.</summary>
[SavedRecord]
public sealed class BasketGameConfig
{
    /// <summary>
    /// Codes 14 to 18 stand for positions 0 to 4. They must stay consecutive, because the position
    /// is found by subtraction.
    /// </summary>
    private const int FirstSuperPositionCode = 14;
    private const int LastCode = 18;
    private const int UsualSuperPositionBonus = 10;

    public bool IsHardMode;
    public bool IsExtremeMode;
    public SeasonConfig.SeasonDifficulty Difficulty;
    public bool IsStreetGame;
    /// <summary>
    /// On by default, unlike the other switches: code 7 clears it, and IsInForce therefore reads it
    /// negated.
    /// </summary>
    public bool AreThreePointersAllowed = true;
    public bool IsSuperBlockEnabled;
    public bool IsSuperStealEnabled;
    public bool IsDunkBonusEnabled;
    public bool IsFourPointsBonusEnabled;
    public bool IsSuperLegendsMode;
    public bool IsLegendNerfing;
    public bool IsRookieFriday;

    /// <summary>Dynamic difficulty, in percentage points taken from the coach's shots.</summary>
    public int DDaLevel;

    /// <summary>
    /// A lead at the end of the last quarter doesn't finish such a match; further periods follow
    /// until a side has 100 points.
    /// </summary>
    public bool IsScoringLimitedTo100;

    /// <summary>Nobody is substituted automatically.</summary>
    public bool NoBenchMode;

    public bool HasModifiedMetaFactor;

    /// <summary>Multiplies the bonuses of the teams' strategies.</summary>
    public float MetaFactor = 1;

    public bool AreSkillsEnabled;

    /// <summary>Extra players who join the rosters of an online game.</summary>
    public CompactPlayer? HomeTeamBonusPlayer;
    public CompactPlayer? VisitorTeamBonusPlayer;

    /// <summary>One position shoots better online.</summary>
    public bool IsSuperPositionMode;
    /// <summary>
    /// No position while -1; the modifier codes set 0 to 4.
    /// </summary>
    public int SuperPositionIndex = -1;
    public int SuperPositionFgBonus;

    /// <summary>The rules that a list of modifier codes stands for. Unknown codes change nothing.</summary>
    public static BasketGameConfig GetConfigFromModifier(int[]? modifiers)
    {
        BasketGameConfig config = new();
        // Null gives the default rules. Codes apply in order, so of several position codes the
        // last one decides.
        foreach (int code in modifiers ?? [])
        {
            config.Apply(code);
        }

        return config;
    }

    /// <summary>The titles and texts of the rules in force, a line for each.</summary>
    public string GetConfigLabel(IStringProvider provider)
    {
        string[] titles = provider.GetStringArray("mp_modifiers");
        string[] texts = provider.GetStringArray("mp_modifiers_descriptions");
        // Lines come in ascending order of code, not in the order the modifiers were given. The
        // texts need an entry for each title in force, and with no rule in force the result is
        // empty.
        return string.Join('\n', Enumerable.Range(0, titles.Length).Where(IsInForce).Select(code => titles[code] + " - " + texts[code]));
    }

    private void Apply(int code)
    {
        switch (code)
        {
            case 0:
                IsHardMode = true;
                break;
            case 1:
                IsSuperBlockEnabled = true;
                break;
            case 2:
                IsSuperStealEnabled = true;
                break;
            case 3:
                IsDunkBonusEnabled = true;
                break;
            case 4:
                IsFourPointsBonusEnabled = true;
                break;
            case 5:
                IsLegendNerfing = true;
                break;
            case 7:
                AreThreePointersAllowed = false;
                break;
            case 8:
                IsSuperLegendsMode = true;
                break;
            case 9:
                IsExtremeMode = true;
                break;
            case 10:
                IsStreetGame = true;
                break;
            case 11:
                HasModifiedMetaFactor = true;
                // Drawn anew each time, so the same codes can give 2 in one config and 0.5 in
                // another. Both sides of a match need the same config object or a copy of its
                // values.
                MetaFactor = RandomExtension.GetRandomBool() ? 2 : 0.5f;
                break;
            case 12:
                NoBenchMode = true;
                break;
            case 13:
                IsRookieFriday = true;
                break;
            case >= FirstSuperPositionCode and <= LastCode:
                IsSuperPositionMode = true;
                // Code 16, for example, gives position 2.
                SuperPositionIndex = code - FirstSuperPositionCode;
                // A bonus that has been set already is kept; only 0 is replaced by the usual 10.
                SuperPositionFgBonus = SuperPositionFgBonus == 0 ? UsualSuperPositionBonus : SuperPositionFgBonus;
                break;
        }
    }

    /// <summary>
    /// Reads the fields rather than remembered codes, so rules that were set directly are listed
    /// too. Code 11 also needs a factor other than 1, and a position code matches only the position
    /// chosen.
    /// </summary>
    private bool IsInForce(int code) => code switch
    {
        0 => IsHardMode,
        1 => IsSuperBlockEnabled,
        2 => IsSuperStealEnabled,
        3 => IsDunkBonusEnabled,
        4 => IsFourPointsBonusEnabled,
        5 => IsLegendNerfing,
        6 or 10 => IsStreetGame,
        7 => !AreThreePointersAllowed,
        8 => IsSuperLegendsMode,
        9 => IsExtremeMode,
        11 => HasModifiedMetaFactor && MetaFactor != 1,
        12 => NoBenchMode,
        13 => IsRookieFriday,
        >= FirstSuperPositionCode and <= LastCode => IsSuperPositionMode && SuperPositionIndex == code - FirstSuperPositionCode,
        _ => false,
    };
}
