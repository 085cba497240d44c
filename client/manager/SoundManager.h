// Plays sounds by their names: music, effects, and playlists that play several sounds in turn.
//
// A sound is registered under its name when it is first played. `SoundOf` says whether it belongs to the lobby or to
// the game: the game's sounds are stopped and forgotten when the player leaves the game.
#pragma once

#include "engine/assets/AssetManager.h"
#include "engine/sound/Sound.h"

#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

enum class SoundKind { bg, sfx };
enum class SoundOf { game, lobby };

// Factors for the loudness and the pitch of a sound.
struct SoundVariation {
    double loudness = 1, pitch = 1;
};

class SoundManager {
public:
    void start(Scope& application);  // `application` must outlive all sounds; restores the volumes of the last run

    // If `volume` is 0, the sound gets the volume of its kind.
    void playBgMusic(const AssetManager&, std::string_view name, SoundOf = SoundOf::game, double volume = 0,
                     int startMs = 0, int times = 0);  // does nothing if this music is playing
    void stopBgMusic(std::string_view name);

    // Sounds overlap, but if the same sound starts twice within two ticks, only the later start is heard.
    void playSfx(const AssetManager&, std::string_view name, SoundOf = SoundOf::game, double volume = 0,
                 int startMs = 0, int times = 0, Fn ended = {});
    void playSfx(const AssetManager&, std::string_view name, SoundVariation, int times = 1);  // a sound of the game
    void playLoopSfx(const AssetManager&, std::string_view name, SoundOf = SoundOf::game, double volume = 0,
                     int startMs = 0);
    void stopSfx(std::string_view name);

    struct Playlist {
        std::vector<std::string> names;
        std::vector<int> times;
        bool repeat = false;
    };
    void loopDiffSound(const AssetManager&, SoundKind, Playlist, std::string_view name, SoundOf = SoundOf::game,
                       double volume = 0, int startMs = 0);
    void stoploopDiffSound(std::string_view name);

    void stopAllSound();
    void stopAllBgMusic();
    void stopAllSfx();
    void stopAllDiffLoopSound();
    void removeGameSound();

    bool isBgSndPlaying() const;  // any music
    bool isBgSndPlaying(std::string_view name) const;
    bool isSfxPlaying(std::string_view name) const;

    double volume(SoundKind) const;
    void setSoundVolume(SoundKind, double);  // also for sounds that are playing; kept for the next run

private:
    struct Track {
        Sound sound;
        Voice voice;
        SoundOf of = SoundOf::game;
        std::int64_t started = 0;  // the tick of its latest start
        unsigned plays = 0;
    };
    struct RunningPlaylist {
        Playlist list;
        SoundKind kind = SoundKind::sfx;
        SoundOf of = SoundOf::game;
        const AssetManager* from = nullptr;
        int startMs = 0;
        double volume = 0;
        std::size_t entry = 0;
        int started = 0;  // counts the sounds, so that the end of an earlier one is ignored
    };
    using Tracks = std::map<std::string, Track, std::less<>>;

    Tracks& tracks(SoundKind kind) { return kind == SoundKind::bg ? music : effects; }
    Track& track(SoundKind, const AssetManager&, std::string_view name, SoundOf);
    double loudness(SoundKind kind, double volume) const { return volume > 0 ? volume : this->volume(kind); }
    static void playVaried(Scope&, Track&, PlayOptions);
    void playEntry(const std::string& playlist);
    void advance(const std::string& playlist);
    static void stop(Tracks&, std::string_view name);
    static void stopAll(Tracks&);

    Scope* scope = nullptr;
    Tracks music, effects;
    std::map<std::string, RunningPlaylist, std::less<>> playlists;
    double musicVolume = 0.5, effectVolume = 1;
};
