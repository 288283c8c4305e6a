using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

/// <summary>What the supports revealed before their release do, card by card.</summary>
sealed class PreReleaseSupportPlay(CardInstance source, GameState state) : PreReleaseResolution(source, state)
{
    public bool IsAllowed() => Number switch
    {
        "qSD20-012" => You.Hand.Cards.Count(card => card != Source) <= 6,
        "qSD20-013" => You.Stage.Count > 0 && YourMembers.All(IsOrvantis),
        "qBP10-095" => YouWereDownedLastTurn && You.Stage.Center is not null,
        _ => true,
    };

    /// <inheritdoc cref="NewSetOshiSkills.CanHelp"/>
    public bool CanHelp() => Number != "qBP10-087" || Count.Attached(You, IsFan) >= 3 || You.Archive.Cards.Exists(card => IsFan(card) && HasHolder(You, card));

    public void Resolve()
    {
        switch (Number)
        {
            case "qSD20-012":
                LookBottom(4, IsOrvantis, any: true);
                break;
            case "qSD20-013":
                if (Opponent.Stage.Center is not null)
                    Quiet.ToCenter(ChooseFrom(Opponent.Stage.Back, "Elige el Back rival para intercambiar con su Center"), Opponent.Stage);
                if (EffectRockPaperScissors.PlayUntilWinner(State, Source)) Draw(3);
                break;
            case "qBP10-087":
                AttachFromArchive(2, IsFan, _ => true);
                if (Count.Attached(You, IsFan) >= 3) Hit(Opponent.Stage.Center, 50);
                break;
        }
    }

    /// <summary>The member with the tool has downed somebody.</summary>
    public void ResolveTool()
    {
        if (Number == "qSD21-008")
        {
            Draw(1);
            Discard(1);
        }
        else
        {
            AttachFromArchive(1, IsCheer, member => You.Stage.Back.Contains(member) && IsOrvantis(member), optional: true);
        }
    }
}
