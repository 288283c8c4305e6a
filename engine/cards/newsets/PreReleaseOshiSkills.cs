using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

/// <summary>What the skills of the oshi revealed before their release do, card by card.</summary>
sealed class PreReleaseOshiSkills(CardInstance source, GameState state, bool sp = false, IReadOnlyList<CardInstance>? paid = null)
    : PreReleaseResolution(source, state)
{
    /// <inheritdoc cref="NewSetOshiSkills.CanHelp"/>
    public bool CanHelp() => Number switch
    {
        "qBP10-003" when sp => You.Stage.Front().Concat(Opponent.Stage.Front()).Any(IsBare),
        "qBP10-006" when sp => Count.Cheers(Opponent) > 0,
        "qBP10-006" => Opponent.CheerDeck.Count > 0,
        "qSD20-001" => Count.Cheers(You) > 0 && Opponent.Stage.Front().Any(IsNoDebut),
        _ => true,
    };

    public void Resolve()
    {
        switch (Number)
        {
            case "qBP10-003" when sp:
                SpecialDamageToChosen(State, Source, [.. You.Stage.Front().Where(IsBare), .. Opponent.Stage.Front().Where(IsBare)], 100, 4, lifeSafe: true);
                break;
            case "qBP10-003":
                DigForTools();
                break;
            case "qBP10-004":
                Quiet.Move(
                    CardChoice.PickOne([.. (paid ?? []).Where(You.Archive.Cards.Contains)], null, "Elige uno de los veska Power archivados al pagar esta habilidad"),
                    You.Archive, You.Hand);
                break;
            case "qBP10-005":
                Draw(3);
                if (!You.SupportNamesUsedThisTurn.Contains("Razizeri Zove", StringComparer.OrdinalIgnoreCase)) Discard(2);
                break;
            case "qBP10-006":
                if (CanHelp() && ChooseFrom(OpposingMembers, Prompts.OpposingMember) is { } receiver) Give(receiver);
                break;
            case "qSD20-001":
                foreach (var member in Opponent.Stage.Front().Where(IsNoDebut).ToList()) Hit(member, 10 * Count.Cheers(You));
                break;
            case "qSD21-001":
                if (Choose() is not { } reader) break;
                Strengthen(reader, 10 * You.Archive.Cards.Count(IsGifted));
                if (Is(reader, "Kalbresa Yelgravis")) State.AddColorlessReductionUntilEndOfTurn(reader, 1);
                break;
        }
    }

    /// <param name="member">Whom the event was about that the skill answers.</param>
    public void ResolveStageSkill(VeskamemStack? member)
    {
        switch (Number)
        {
            case "qSD20-001":
                TopCheer(() => member);
                break;
            case "qSD21-001":
                Draw(1);
                Discard(1);
                break;
            case "qBP10-001":
                Draw(1);
                break;
            case "qBP10-005":
                if (You.Life.Count > 3 || !Is(You.Stage.Collab, "Pantrelo Ozmorna")) GrowHungry();
                break;
        }
    }

    static bool IsBare(VeskamemStack member) => !HasDinosaur(member);

    void DigForTools()
    {
        var found = new HashSet<string?>();
        for (var i = 0; i < 2; i++)
        {
            var tool = CardChoice.PickOne(
                You.Deck.Cards, card => IsTool(card) && HasTag(card, "Dinosaur") && !found.Contains(card.Definition.Name),
                "Revela una Tool #Dinosaur de nombre distinto");
            if (tool is null) break;
            CardChoice.Reveal([tool]);
            found.Add(tool.Definition.Name);
            Quiet.Move(tool, You.Deck, You.Hand);
        }
        ShuffleDeck();
    }

    void Give(VeskamemStack receiver)
    {
        if (sp)
        {
            Hit(receiver, 30 * CheersOf(receiver));
            return;
        }
        var before = Opponent.CheerDeck.Count;
        SendTopCheerTo(State, Opponent, receiver);
        SendTopCheerTo(State, Opponent, receiver);
        Draw(before - Opponent.CheerDeck.Count);
    }

    void GrowHungry()
    {
        if (You.Life.TakeFromTop() is not { } life) return;
        life.FaceUp = false;
        You.CheerDeck.PlaceOnBottom(life);
    }
}
