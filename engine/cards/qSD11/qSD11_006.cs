using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD11;

/// <summary>Buys a yellow cheer before a performance, and spends cheers for damage.</summary>
public sealed class qSD11_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new EmissaryOfJest(card, host), new TigersRoarAndTheWindRises(card, host)];

    sealed class EmissaryOfJest(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.PhaseStarted, Phase: Phase.Performance } && evt.ActingPlayer == Controller;

        public void Resolve(GameState state)
        {
            var (archive, hand) = (Controller.Archive, Controller.Hand);
            var receivers = Controller.Stage.All().Where(member => CardNames.Is(member, "Rosmerin Gorsevin")).ToList();
            if (Obstacle(receivers) is { } reason)
            {
                AbilityContext.Skip(reason);
                return;
            }
            var paid = CardChoice.PickOptional(
                hand.Cards, IsKelviran, "Puedes archivar un veskamem #KELVIRAN de tu mano: envia 1 cheer amarillo de tu archive a tu Rosmerin Gorsevin");
            if (!Quiet.Move(paid, hand, archive))
            {
                AbilityContext.Skip("elegiste no usarlo");
                return;
            }
            var cheer = CardChoice.PickOne(archive.Cards, Effects.IsYellowCheer, Prompts.ArchiveCard);
            var receiver = VeskamemChoice.PickOne(receivers, null, "Elige a que Rosmerin Gorsevin le envias el cheer");
            Quiet.Attach(cheer, archive, receiver ?? (HostIsOnStage ? Host : null));
        }

        string? Obstacle(List<VeskamemStack> receivers) =>
            receivers.Count == 0 ? "no hay ninguna Rosmerin Gorsevin en tu escenario"
            : !Controller.Archive.Cards.Exists(Effects.IsYellowCheer) ? "no hay cheers amarillos en tu archive"
            : !Controller.Hand.Cards.Exists(IsKelviran) ? "no hay veskamem #KELVIRAN en tu mano para pagar el coste"
            : null;

        static bool IsKelviran(CardInstance card) => Effects.IsMember(card) && Quiet.HasTag(card, "KELVIRAN");
    }

    sealed class TigersRoarAndTheWindRises(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Tigers Roar and the Wind Rises　40+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            var cheers = host.Attached.Where(Effects.IsCheer).ToList();
            var spent = CardChoice.PickMany(cheers, 0, cheers.Count, null, "Puedes archivar cheers: +40 por cada uno");
            return damageSoFar + 40 * spent.Count(cheer => Quiet.Archive(cheer, host));
        }
    }
}
