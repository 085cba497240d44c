// The remembered credential in the desktop's key ring.
#include "engine/storage/Store.h"

#include <chrono>
#include <condition_variable>
#include <cstdlib>
#include <libsecret/secret.h>
#include <map>
#include <memory>
#include <mutex>
#include <thread>

namespace secrets {
namespace {

constexpr std::chrono::seconds patience{20};  // for the player to unlock the ring; one that hangs is given up

const SecretSchema* schema() {
    static const SecretSchema* const made =
        secret_schema_new("org.pellory.Credential", SECRET_SCHEMA_NONE, "key", SECRET_SCHEMA_ATTRIBUTE_STRING, nullptr);
    return made;
}

// For tests: kept until the program ends.
std::optional<std::map<std::string, std::string, std::less<>>> memory;

// Without a session bus there is no key ring, and asking for one would try to start it.
bool hasRing() { return std::getenv("DBUS_SESSION_BUS_ADDRESS") != nullptr; }

class Deadline {
public:
    Deadline() : cancel(g_cancellable_new()), watch([this] {
        std::unique_lock lock(mutex);
        if (!finished.wait_for(lock, patience, [this] { return over; })) g_cancellable_cancel(cancel);
    }) {}
    ~Deadline() {
        {
            const std::lock_guard lock(mutex);
            over = true;
        }
        finished.notify_one();
        watch.join();
        g_object_unref(cancel);
    }
    GCancellable* get() { return cancel; }

private:
    GCancellable*           cancel;
    std::mutex              mutex;
    std::condition_variable finished;
    bool                    over = false;
    std::thread             watch;
};

}  // namespace

void keepInMemory() { memory.emplace(); }

std::optional<std::string> get(std::string_view key) {
    if (memory) {
        const auto found = memory->find(key);
        return found == memory->end() ? std::nullopt : std::optional(found->second);
    }
    if (!hasRing()) return std::nullopt;
    Deadline deadline;
    const std::unique_ptr<gchar, decltype(&secret_password_free)> found(
        secret_password_lookup_sync(schema(), deadline.get(), nullptr, "key", std::string(key).c_str(), nullptr),
        secret_password_free);
    return found ? std::optional<std::string>(found.get()) : std::nullopt;
}

bool set(std::string_view key, std::string_view secret) {
    if (memory) {
        memory->insert_or_assign(std::string(key), secret);
        return true;
    }
    if (!hasRing()) return false;
    Deadline deadline;
    return secret_password_store_sync(schema(), SECRET_COLLECTION_DEFAULT, "Pellory", std::string(secret).c_str(),
                                      deadline.get(), nullptr, "key", std::string(key).c_str(), nullptr);
}

void erase(std::string_view key) {
    if (memory) {
        if (const auto found = memory->find(key); found != memory->end()) memory->erase(found);
        return;
    }
    if (!hasRing()) return;
    Deadline deadline;
    secret_password_clear_sync(schema(), deadline.get(), nullptr, "key", std::string(key).c_str(), nullptr);
}

}  // namespace secrets
