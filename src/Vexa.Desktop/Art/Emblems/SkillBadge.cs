/*
 * Translates skills, player badges and runes into emblem pictures. The overloads of Of reduce
 * their subject to a sign and a rarity, and Draw joins these with the frame and colour of that
 * rarity. The sign becomes the design's motif, so it must be a name that EmblemArt knows, or
 * drawing the picture throws.
 */
using Avalonia.Media;

namespace Vexa.Desktop.Art;

/// <summary>The badge of a skill or a feat, built like an emblem: its frame and colour tell the rarity, its sign what it is about.</summary>
public static class SkillBadge
{
    private const string Field = "plain";

    /// <summary>
    /// Frames and Colors are both indexed by rarity, so they must stay equally long and in the same
    /// order, from 0 to 4. Any other rarity throws.
    /// </summary>
    private static readonly string[] Frames = ["roundel", "hex", "shield", "crest", "diamond"];
    private static readonly Color[] Colors =
        [Color.FromRgb(0x5E, 0x6A, 0x79), Color.FromRgb(0x2F, 0x8F, 0x52), Color.FromRgb(0x2F, 0x68, 0xC0), Color.FromRgb(0x7A, 0x45, 0xC9), Color.FromRgb(0xD7, 0x9A, 0x1C)];

    /// <summary>
    /// The three greys stand in for ground, rim and second colour while a badge is locked.
    /// </summary>
    private static readonly Color LockedGround = Color.FromRgb(0x2B, 0x31, 0x3B);
    private static readonly Color LockedLight = Color.FromRgb(0x77, 0x81, 0x8F);
    private static readonly Color LockedSecond = Color.FromRgb(0x5B, 0x65, 0x73);

    public static Color GetColor(int rarity) => Colors[rarity];

    public static string GetFrame(int rarity) => Frames[rarity];

    /// <param name="skill">What it shows.</param>
    /// <param name="rarity">From common at 0 to legendary at 4; an ability grows through them.</param>
    /// <param name="isLocked">Still grey.</param>
    /// <param name="team">Lends its second colour.</param>
    public static Picture Of(BasketballSkill skill, int rarity, bool isLocked, SportsTeam? team) =>
        Draw(skill.OverrideImage.Length > 0 ? skill.OverrideImage : GetSign(skill.Type), rarity, isLocked, team);

    /// <summary>
    /// The number behind Difficulty is used as the rarity, so its values must lie within 0 to 4;
    /// the same holds for a rune's Rarity.
    /// </summary>
    public static Picture Of(MyPlayerBadge badge, bool isLocked, SportsTeam? team) => Draw(badge.Icon, (int)badge.Difficulty, isLocked, team);

    public static Picture Of(MyPlayerRuneMetadata rune, SportsTeam? team) => Draw(rune.Image, (int)rune.Rarity, isLocked: false, team);

    /// <summary>
    /// A locked badge keeps the frame of its rarity but ignores the team. An unlocked one has the
    /// rarity's colour as its ground and takes only the second colour from the team's design, or
    /// paper without a team.
    /// </summary>
    private static EmblemPicture Draw(string sign, int rarity, bool isLocked, SportsTeam? team) => isLocked
        ? new EmblemPicture(new EmblemDesign(sign, Frames[rarity], Field, LockedGround, LockedSecond)) { Light = LockedLight }
        : new EmblemPicture(new EmblemDesign(sign, Frames[rarity], Field, Colors[rarity], team is null ? Tones.Paper : TeamUiUtils.GetDesign(team).Second));

    /// <summary>
    /// Asked only for skills without an image of their own. Types that aren't listed, new ones
    /// included, get "wall".
    /// </summary>
    private static string GetSign(BasketballSkill.BadgeType type) => type switch
    {
        BasketballSkill.BadgeType.Passing or BasketballSkill.BadgeType.LosingAssists or BasketballSkill.BadgeType.WinningAssists => "pass",
        BasketballSkill.BadgeType.Fg3 or BasketballSkill.BadgeType.LosingFg3 or BasketballSkill.BadgeType.WinningFg3 => "three",
        BasketballSkill.BadgeType.Rebounds => "bounce",
        BasketballSkill.BadgeType.Energy or BasketballSkill.BadgeType.Fastbreak => "energy",
        BasketballSkill.BadgeType.AllFg or BasketballSkill.BadgeType.Fg2 or BasketballSkill.BadgeType.PaintBonus or BasketballSkill.BadgeType.MidRangeBonus
            or BasketballSkill.BadgeType.LosingFgPaint or BasketballSkill.BadgeType.LosingFgMidrange
            or BasketballSkill.BadgeType.WinningFgPaint or BasketballSkill.BadgeType.WinningFgMidrange => "jumper",
        _ => "wall",
    };
}
