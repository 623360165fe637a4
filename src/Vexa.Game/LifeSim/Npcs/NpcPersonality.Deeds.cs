/*
 * Translates one deed into changes of pleasure, arousal and dominance, and often into a memory.
 * ApplyDeed picks the case; helpers work out the harder ones and add through Move, which doesn't
 * clamp, so ApplyDeed brings the moods back into -100 to 100 at its end. The five traits are read
 * on a scale of 0 to 200, so that the terms divided from them keep their sign, and integer
 * division drops the remainder. Chance enters through random draws and through the percentages in
 * FeelingsMetadata.
 */
namespace Vexa.Game.LifeSim;

/// <summary>How a deed moves somebody: the same defeat hurts one for a week, and another shrugs.</summary>
public partial class NpcPersonality
{
    // Traits from 0 to 200.

    private const int Low = 59;
    /// <summary>
    /// On the stored scale High begins at 42 and Low ends at -41. In between, ByConscience gives 0.
    /// </summary>
    private const int High = 142;
    private const int Middle = 100;

    /// <summary>It is won in the last game, so it is spoken of in the next season.</summary>
    private const int FewestGamesOfATitle = 10;

    private int S => Sensitivity + Extreme;

    private int O => Openness + Extreme;

    private int C => Conscience + Extreme;

    private int E => Extraversion + Extreme;

    private int F => Friendly + Extreme;

    /// <param name="deed">What has happened.</param>
    /// <param name="metadata">How often it is remembered.</param>
    /// <param name="playerId">Whose personality this is, for the magazine.</param>
    public void ApplyDeed(NpcDeed deed, FeelingsMetadata metadata, string? playerId)
    {
        switch (deed.Type)
        {
            case NpcDeed.DeedType.Win:
                // With S at 100 and C between Low and High, pleasure rises by 5 and arousal by 2,
                // and a kept memory starts at 100 / 40 + 2 = 4.
                Move(pleasure: (S / 20) + ByConscience(-Draw(3), Draw(3)), arousal: (S / 50) + ByConscience(-1, 0));
                RememberGame(NpcMemory.MemoryType.Win, (S / 40) + 2, deed, metadata);
                break;
            case NpcDeed.DeedType.Loss:
                Move(pleasure: (-S / 20) + ByConscience(Draw(3), -Draw(3)), arousal: -S / 50);
                RememberGame(NpcMemory.MemoryType.Loss, (S / 40) + 1, deed, metadata);
                break;
            case NpcDeed.DeedType.Scoring:
                // E above 121 is a stored Extraversion above 21. Scoring moves arousal and
                // dominance but leaves no memory.
                bool isShowman = E > 121;
                Move(
                    arousal: (S / 60) + ByConscience(0, 1) + (isShowman ? 1 : 0),
                    dominance: (S / 20) + ByConscience(-Draw(5), Draw(5)) + (isShowman ? Draw(5) : 0));
                break;
            case NpcDeed.DeedType.Humiliation:
                // Unlike a Loss it raises arousal, and the length of its memory is drawn
                // regardless of S.
                Move(pleasure: (-S / 10) + ByConscience(Draw(3), -Draw(3)), arousal: 5);
                RememberGame(NpcMemory.MemoryType.Humiliation, RandomExtension.NextInt(3, 9), deed, metadata);
                break;
            case NpcDeed.DeedType.ContractSuccess:
                // With all traits at 100 dominance rises by 10 - 10 + 10 = 10; an E of 99 would
                // make it 5.
                Move(25, 25, (O / 10) - (C / 10) + (F / 10) - (E < Middle ? 5 : 0) + (S >= 152 ? 10 : 0));
                Remember(NpcMemory.MemoryType.ContractSuccess, (S / 10) + 3, 2);
                break;
            case NpcDeed.DeedType.ContractFailure:
                TakeRefusal();
                if (RandomExtension.RollD100() <= metadata.MemoryContractFailureProbability)
                {
                    Remember(NpcMemory.MemoryType.ContractFailure, (S / 20) + 3, 3);
                }

                break;
            case NpcDeed.DeedType.Awards:
                Move(pleasure: (S / 20) + ByConscience(-Draw(5), Draw(5)), arousal: (S / 30) + ByConscience(-3, 1));
                Remember(NpcMemory.MemoryType.Awards, (S / 10) + 1, 2);
                break;
            // For a player who fails this condition no case matches, and the deed changes nothing.
            case NpcDeed.DeedType.AwardsToSomeoneElse when O <= Low && F <= Low:
                Move(-3, -5, -10);
                break;
            case NpcDeed.DeedType.CupWon:
                Move(25, 10, 10);
                Remember(NpcMemory.MemoryType.CupWon, (S / 20) + FewestGamesOfATitle, 1);
                break;
            case NpcDeed.DeedType.BreakUp or NpcDeed.DeedType.Divorce:
                TakeLoveAffair(deed.Type == NpcDeed.DeedType.Divorce, isGood: false);
                RememberPartner(deed);
                break;
            case NpcDeed.DeedType.Wedding or NpcDeed.DeedType.Dating:
                TakeLoveAffair(deed.Type == NpcDeed.DeedType.Wedding, isGood: true);
                RememberPartner(deed);
                // Without a playerId the wedding still moves him and is remembered, but no
                // chronicle is added.
                if (deed.Type == NpcDeed.DeedType.Wedding && playerId is not null)
                {
                    ChroniclerEngine.GetInstance().AddChronicleOfPlayer(ChronicleType.PlayersWedding, playerId);
                }

                break;
            case NpcDeed.DeedType.Congratulate:
                // O at 100 with F and S no higher gives -100 / 40 = -2, while O at 120 gives 3.
                Move(arousal: S / 40, dominance: O > 101 || F > 101 || S >= 102 ? O / 40 : -O / 40);
                break;
            case NpcDeed.DeedType.Criticize:
                Move(arousal: S / 40, dominance: O >= 152 ? O / 50 : -O / 50);
                break;
        }

        Pleasure = ClampTrait(Pleasure);
        Arousal = ClampTrait(Arousal);
        Dominance = ClampTrait(Dominance);
    }

    private static int Draw(int most) => RandomExtension.NextInt(1, most);

    /// <summary>The careless and the conscientious take the same thing differently.</summary>
    private int ByConscience(int careless, int conscientious) => C <= Low ? careless : C >= High ? conscientious : 0;

    private void Move(int pleasure = 0, int arousal = 0, int dominance = 0)
    {
        Pleasure += pleasure;
        Arousal += arousal;
        Dominance += dominance;
    }

    private void TakeRefusal()
    {
        // The four steps add up: with O at 150, S at 50 and the others at 100, arousal moves by 5
        // - 10 = -5 and dominance by -10 - 5 = -15.
        bool isOpen = O >= High;
        Move(-5, isOpen ? 5 : 10, isOpen ? -10 : O <= Low ? 5 : 0);
        Move(dominance: F <= Low ? 5 : 0);
        Move(arousal: E >= High ? 5 : 0, dominance: E >= High ? 5 : 0);
        Move(arousal: S <= Low ? -10 : 0, dominance: S <= Low ? -5 : 0);
    }

    private void TakeLoveAffair(bool isMarriage, bool isGood)
    {
        int sign = isGood ? 1 : -1;
        // S at 100 gives 50, which a wedding adds to pleasure and dominance and a break-up takes
        // away. With S at 0 only the draws are left.
        int depth = S / 2;
        Move(
            (sign * depth) + (isGood ? ByConscience(-Draw(3), Draw(3)) : ByConscience(Draw(3), -Draw(10))),
            (sign * RandomExtension.NextInt(5, 50)) + (isGood ? ByConscience(-3, 0) : 0),
            sign * depth);
        if (isMarriage)
        {
            Move(sign * RandomExtension.NextInt(5, 10), sign * RandomExtension.NextInt(5, 10), sign * RandomExtension.NextInt(5, 10));
        }
    }

    private void RememberGame(NpcMemory.MemoryType type, int duration, NpcDeed deed, FeelingsMetadata metadata)
    {
        // One chance, MemoryWinProbability, decides for wins, losses and humiliations alike.
        if (RandomExtension.RollD100() <= metadata.MemoryWinProbability)
        {
            Remember(type, duration, 1).OtherEntityTeamId = deed.TeamId;
        }
    }

    private void RememberPartner(NpcDeed deed)
    {
        NpcMemory memory = deed.Type switch
        {
            NpcDeed.DeedType.Divorce => Remember(NpcMemory.MemoryType.Divorce, RandomExtension.NextInt(10, 25), 1),
            NpcDeed.DeedType.BreakUp => Remember(NpcMemory.MemoryType.Breakup, RandomExtension.NextInt(5, 15), 1),
            NpcDeed.DeedType.Wedding => Remember(NpcMemory.MemoryType.Wedding, RandomExtension.NextInt(10, 25), 1),
            _ => Remember(NpcMemory.MemoryType.Dating, RandomExtension.NextInt(5, 15), 2),
        };
        memory.OtherEntityNpcName = deed.Partner?.FirstName;
        // Without a partner the name is null and the gender 0, which equals Npc.GenderFemale, so
        // only the name tells whether somebody is meant.
        memory.OtherEntityNpcGender = deed.Partner?.Gender ?? 0;
    }

    private NpcMemory Remember(NpcMemory.MemoryType type, int duration, int decayRate)
    {
        NpcMemory memory = new(type, duration, decayRate);
        // Nothing is merged: two remembered wins are two entries. Callers set the other team or
        // person on the returned object, which is the one in the list.
        ListMemories.Add(memory);
        return memory;
    }
}
