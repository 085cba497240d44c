/*
 * Keeps a track for each name, separately for music and effects, and controls a sound through the
 * voice that its track holds. A play call finds or creates the track, works out the loudness and
 * stores the new voice there, so later calls reach the latest start of that name. Playlists build
 * on the same tracks: when one entry ends, a callback starts the next, unless the list has been
 * stopped or restarted since. `start` must run first, because playing uses the scope that it sets.
 */
#include "client/manager/SoundManager.h"

#include <algorithm>
#include <cmath>

#include "engine/storage/Store.h"

#include <utility>

void SoundManager::start(Scope& application) {
    scope = &application;
    music.clear();
    effects.clear();
    playlists.clear();

    Store& store = Store::named("localData");
    // The music key decides for both: if it is there, a missing effect volume becomes 1; if not,
    // both defaults are written. `setSoundVolume` uses the same keys, so their spelling must stay
    // the same in both places.
    if (const auto kept = store.number("bgVolumn")) {
        musicVolume = *kept;
        effectVolume = store.number("sfxVolumn").value_or(1);
        return;
    }
    musicVolume = 0.5;
    effectVolume = 1;
    store.set("bgVolumn", musicVolume);
    store.set("sfxVolumn", effectVolume);
    store.flush();
}

SoundManager::Track& SoundManager::track(SoundKind kind, const AssetManager& from, std::string_view name, SoundOf of) {
    auto& known = tracks(kind);
    auto found = known.find(name);
    if (found == known.end()) found = known.emplace(name, Track{}).first;
    // The latest caller decides the owner. An effect that the game played first and the lobby
    // plays later survives `removeGameSound`.
    found->second.of = of;
    // A sound that was missing before may have come with a later pack.
    if (!found->second.sound) found->second.sound = from.sound(name);
    return found->second;
}

void SoundManager::playBgMusic(const AssetManager& from, std::string_view name, SoundOf of, double volume, int startMs,
                               int times) {
    // The track is looked up before the check, so a call for music that is already playing still
    // changes its owner, but not its volume. Music under another name plays on beside it.
    Track& played = track(SoundKind::bg, from, name, of);
    if (played.voice.playing()) return;
    played.voice = play(*scope, played.sound,
                        {.startMs = startMs, .times = times, .volume = loudness(SoundKind::bg, volume), .ended = {}});
}

constexpr int shortestTune = 400;  // ms

// Sounds shorter than `shortestTune` vary a little each time, as no reel, card or chip lands quite like the last one. A
// longer sound keeps its pitch. If it starts again and again while it still plays, it grows softer from the fourth
// start on.
static SoundVariation variationOf(const Sound& sound, unsigned play) {
    constexpr SoundVariation variations[]{{1, 1},     {.86, .98},  {.94, 1.015}, {.8, .99},
                                          {.9, 1.02}, {.97, .975}, {.84, 1.005}};
    // `play` counts from 0: the first start is unchanged, the second gets .86 and .98, and the
    // eighth begins the row again.
    if (sound.lengthMs() < shortestTune) return variations[play % std::size(variations)];
    // The fourth start (`play` 3) gets .9 and the fifth .81. From the tenth on, .9 to the power of
    // 7 would be about .48, so the floor of .5 holds.
    return {.loudness = play < 3 ? 1 : std::max(.5, std::pow(.9, play - 2))};
}

void SoundManager::playVaried(Scope& scope, Track& played, PlayOptions how) {
    constexpr int moment = 2;  // ticks
    const std::int64_t now = Ticker::current().now();
    // Stores the new start while comparing with the old one. After a start in tick 10, one in tick
    // 11 mutes it, while one in tick 12 overlaps it.
    if (now < std::exchange(played.started, now) + moment) played.voice.volume(0);
    // Only a longer sound starts its count again once it is silent; a short one goes on through
    // its variations. Endless sounds are neither varied nor counted.
    if (played.sound.lengthMs() >= shortestTune && !played.voice.playing()) played.plays = 0;
    if (how.times != endless) {
        const SoundVariation variation = variationOf(played.sound, played.plays++);
        how.volume *= variation.loudness;
        how.pitch *= variation.pitch;
    }
    // The new voice replaces the old one in the track, but the old sound plays on. From here
    // `stopSfx` and `setSoundVolume` reach only the newest start.
    played.voice = play(scope, played.sound, std::move(how));
}

void SoundManager::playSfx(const AssetManager& from, std::string_view name, SoundOf of, double volume, int startMs,
                           int times, Fn ended) {
    playVaried(
        *scope, track(SoundKind::sfx, from, name, of),
        {.startMs = startMs, .times = times, .volume = loudness(SoundKind::sfx, volume), .ended = std::move(ended)});
}

void SoundManager::playSfx(const AssetManager& from, std::string_view name, SoundVariation variation, int times) {
    // The caller's factors are combined with those of `playVaried`: a loudness of .5 at an effect
    // volume of .8 gives .4, which the sound's own variation then scales.
    playVaried(*scope, track(SoundKind::sfx, from, name, SoundOf::game),
               {.times = times, .volume = variation.loudness * effectVolume, .pitch = variation.pitch, .ended = {}});
}

void SoundManager::playLoopSfx(const AssetManager& from, std::string_view name, SoundOf of, double volume,
                               int startMs) {
    if (!isSfxPlaying(name)) playSfx(from, name, of, volume, startMs, endless);
}

// `names` needs at least one entry, and `times` one for each name. The asset manager is kept by
// pointer, so it must outlive the playlist.
void SoundManager::loopDiffSound(const AssetManager& from, SoundKind kind, Playlist list, std::string_view name,
                                 SoundOf of, double volume, int startMs) {
    auto found = playlists.find(name);
    if (found == playlists.end())
        found = playlists.emplace(name, RunningPlaylist{.list = {}, .kind = kind, .of = of, .from = &from}).first;
    RunningPlaylist& running = found->second;
    running.list = std::move(list);  // the list may have changed, as when free games begin
    running.startMs = startMs;
    running.volume = volume;
    running.entry = 0;
    playEntry(found->first);
}

void SoundManager::playEntry(const std::string& playlist) {
    RunningPlaylist& running = playlists.find(playlist)->second;
    Track& played = track(running.kind, *running.from, running.list.names[running.entry], running.of);
    const int start = ++running.started;
    // The callback holds the playlist's name and start number instead of a reference, because
    // `removeGameSound` may have erased the list by then. If start 3 was stopped, the count is
    // already 4 and its end is ignored.
    const auto ended = [this, playlist, start] {
        const auto still = playlists.find(playlist);
        if (still != playlists.end() && still->second.started == start) advance(playlist);
    };
    played.voice = play(*scope, played.sound,
                        {.startMs = running.startMs,
                         .times = running.list.times[running.entry],
                         .volume = loudness(running.kind, running.volume),
                         .ended = ended});
}

// With two names the entry goes from 0 to 1, and then back to 0 if the list repeats. Otherwise
// nothing more starts, but the playlist stays registered.
void SoundManager::advance(const std::string& playlist) {
    RunningPlaylist& running = playlists.find(playlist)->second;
    if (running.entry + 1 < running.list.names.size())
        ++running.entry;
    else if (running.list.repeat)
        running.entry = 0;
    else
        return;
    playEntry(playlist);
}

void SoundManager::stop(Tracks& tracks, std::string_view name) {
    if (const auto found = tracks.find(name); found != tracks.end()) found->second.voice.stop();
}

void SoundManager::stopAll(Tracks& tracks) {
    for (auto& [name, played] : tracks) played.voice.stop();
}

void SoundManager::stopBgMusic(std::string_view name) { stop(music, name); }
void SoundManager::stopSfx(std::string_view name) { stop(effects, name); }
void SoundManager::stopAllBgMusic() { stopAll(music); }
void SoundManager::stopAllSfx() { stopAll(effects); }

void SoundManager::stoploopDiffSound(std::string_view name) {
    const auto found = playlists.find(name);
    if (found == playlists.end()) return;
    // Counting up first makes the end of the current sound out of date, so stopping it can't start
    // the next entry.
    ++found->second.started;
    stop(tracks(found->second.kind), found->second.list.names[found->second.entry]);
}

void SoundManager::stopAllDiffLoopSound() {
    for (auto& [name, list] : playlists) stoploopDiffSound(name);
}

void SoundManager::stopAllSound() {
    stopAllSfx();
    stopAllBgMusic();
    stopAllDiffLoopSound();
}

void SoundManager::removeGameSound() {
    const auto ofGame = [](auto& entry) { return entry.second.of != SoundOf::lobby; };
    // Lists are stopped while they are still registered, since `stoploopDiffSound` looks them up
    // by name. Tracks follow the same order below: once erased, their voices can no longer be
    // reached.
    for (auto& [name, list] : playlists)
        if (list.of != SoundOf::lobby) stoploopDiffSound(name);
    std::erase_if(playlists, ofGame);
    for (Tracks* tracks : {&effects, &music}) {
        for (auto& entry : *tracks)
            if (ofGame(entry)) entry.second.voice.stop();
        std::erase_if(*tracks, ofGame);
    }
}

bool SoundManager::isBgSndPlaying() const {
    return std::ranges::any_of(music, [](const auto& named) { return named.second.voice.playing(); });
}

bool SoundManager::isBgSndPlaying(std::string_view name) const {
    const auto found = music.find(name);
    return found != music.end() && found->second.voice.playing();
}

bool SoundManager::isSfxPlaying(std::string_view name) const {
    const auto found = effects.find(name);
    return found != effects.end() && found->second.voice.playing();
}

double SoundManager::volume(SoundKind kind) const { return kind == SoundKind::bg ? musicVolume : effectVolume; }

void SoundManager::setSoundVolume(SoundKind kind, double volume) {
    (kind == SoundKind::bg ? musicVolume : effectVolume) = volume;
    // Sets the plain volume of the kind, so a playing sound loses a volume or variation of its
    // own: music at .5 and at .25 both go to the new value.
    for (auto& [name, played] : tracks(kind)) played.voice.volume(volume);

    Store& store = Store::named("localData");
    store.set(kind == SoundKind::bg ? "bgVolumn" : "sfxVolumn", volume);
    store.flush();
}
