namespace Vexa.Game.Basketball;

/// <summary>A moment of a live match in which the coach tells the ball owner what to do.</summary>
public sealed class BasketTimeShiftSituation
{
    public string Id = RandomExtension.GenerateShortId();
    public string Name = "";
    public string Description = "";
    public ConditionType Condition;
    public List<BasketTimeShiftChoice> ListChoices = [];

    /// <summary>The ball owners whom a situation fits.</summary>
    public enum ConditionType
    {
        None = 0,
        Pg = 1,
        Sg = 2,
        Sf = 3,
        Pf = 4,
        C = 5,
        Guards = 6,
        Forwards = 7,
    }

    public bool IsConditionRespected(int position) => Condition switch
    {
        ConditionType.Pg => position == BasketballPlayer.PositionPointGuard,
        ConditionType.Sg => position == BasketballPlayer.PositionShootingGuard,
        ConditionType.Sf => position == BasketballPlayer.PositionSmallForward,
        ConditionType.Pf => position == BasketballPlayer.PositionPowerForward,
        ConditionType.C => position == BasketballPlayer.PositionCenter,
        ConditionType.Guards => position is BasketballPlayer.PositionPointGuard or BasketballPlayer.PositionShootingGuard,
        ConditionType.Forwards => position is BasketballPlayer.PositionSmallForward or BasketballPlayer.PositionPowerForward,
        _ => true,
    };

    /// <summary>One of the answers, as a button.</summary>
    public sealed class BasketTimeShiftChoice
    {
        public string ActionText = "";
        public BasketballGame.TimeShiftChoice Type;

        /// <summary>From where the shot is taken, as in <see cref="BasketGameStats.ListShotPositions"/>; 0 leaves that to the shooter.</summary>
        public int Zone;

        /// <summary>How many places the ball moves among the attackers with a pass.</summary>
        public int AssistIndexModifier;

        /// <summary>Who must take the next shot; nobody in particular when empty.</summary>
        public string ForcedOwnerId = "";

        /// <summary>The forced shot comes from a pass.</summary>
        public bool IsForcingAssist;
        public string ForcedAssistPlayerId = "";

        /// <summary>The coach has asked for a pass.</summary>
        public bool IsPass => IsForcingAssist || Type == BasketballGame.TimeShiftChoice.Assist;
    }
}
