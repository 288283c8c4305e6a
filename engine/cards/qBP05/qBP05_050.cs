using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits harder after arts of Dekkorin Ralbrino and after oshi skills, for which the center also sends a cheer.</summary>
public sealed class qBP05_050 : MemberCard
{
    const string KeyboardCrusher = "Keyboard Crusher";

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new DekkorinArtsTracker(card);
        yield return new OshiSkillTracker(card);
        yield return new DekkorinUsedArtsBonus(card, host);
        yield return new TorsaLenUsedBonus(card, host);
        if (card.Owner.Stage.Center == host) yield return new Tazuvrel(card);
    }

    sealed class DekkorinArtsTracker(CardInstance card) : TurnTracker(card, Used)
    {
        public const string Used = "dekkorin-used-arts";

        protected override bool Counts(GameEvent evt) => evt.Type == GameEventType.ArtsPerformed && CardNames.Is(evt.Veskamem, "Dekkorin Ralbrino");
    }

    sealed class DekkorinUsedArtsBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, KeyboardCrusher)
    {
        protected override int Amount => 40;
        protected override bool Applies(GameState state) => UsedThisTurn(state, DekkorinArtsTracker.Used);
    }

    sealed class TorsaLenUsedBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, KeyboardCrusher)
    {
        protected override int Amount => 30;
        protected override bool Applies(GameState state) => UsedThisTurn(state, OshiSkillTracker.Used);
    }

    sealed class Tazuvrel(CardInstance card) : CardAbility(card), IAutomaticAbility
    {
        const string Used = "gift:TAZUVREL!!!";

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.OshiSkillUsed && evt.ActingPlayer == Controller && !UsedThisTurn(state, Used);

        public void Resolve(GameState state)
        {
            if (UseOnceThisTurn(state, Used)) Quiet.SendTopCheer(Controller, () => Effects.ChooseOwn(Controller, member => Quiet.HasTag(member, "Advent")));
        }
    }
}
