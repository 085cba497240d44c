// Keeps the remembered credential in the desktop's key ring. A locked key ring isn't used, since everything would have
// to wait until the player has unlocked it.
#include "engine/storage/Store.h"

#include <libsecret/secret.h>
#include <chrono>
#include <condition_variable>
#include <cstdlib>
#include <map>
#include <memory>
#include <mutex>
#include <thread>

namespace secrets {
namespace {

constexpr std::chrono::seconds patience{2};  // after this time, a key ring that doesn't reply is given up

// Made once and kept until the program ends. Reading, storing and erasing must share this schema
// and its attribute "key", or they wouldn't find each other's items.
const SecretSchema* schema() {
    static const SecretSchema* const made =
        secret_schema_new("org.pellory.Credential", SECRET_SCHEMA_NONE, "key", SECRET_SCHEMA_ATTRIBUTE_STRING, nullptr);
    return made;
}

// The secrets of `keepInMemory`.
std::optional<std::map<std::string, std::string, std::less<>>> memory;

std::string ownerName;

// With the owner "game", the key "login" becomes "game/login". Items stored under another owner
// aren't found, so `setOwner` belongs before the first access.
std::string ownKey(std::string_view key) { return ownerName + "/" + std::string(key); }

// Without a session bus there is no key ring, and a request to the key ring would try to start a bus.
bool hasRing() { return std::getenv("DBUS_SESSION_BUS_ADDRESS") != nullptr; }

// Limits how long the blocking calls of one operation may take together. A thread waits beside
// them and cancels the shared GCancellable when `patience` runs out; calls that are given it then
// fail, as do later ones. The destructor ends the wait early.
class Deadline {
public:
    Deadline()
        : cancel(g_cancellable_new()), watch([this] {
              std::unique_lock lock(mutex);
              // The predicate covers wakeups without a reason, and a destructor that was faster
              // than the start of this thread.
              if (!finished.wait_for(lock, patience, [this] { return over; })) g_cancellable_cancel(cancel);
          }) {}
    ~Deadline() {
        {
            // Without the lock, the change could fall between the thread's check and its wait. The
            // notification would be lost, and the destructor would block for the full two seconds.
            const std::lock_guard lock(mutex);
            over = true;
        }
        finished.notify_one();
        // Comes before the unref, since the thread may still be using `cancel`.
        watch.join();
        g_object_unref(cancel);
    }
    GCancellable* get() { return cancel; }

private:
    GCancellable* cancel;
    std::mutex mutex;
    std::condition_variable finished;
    bool over = false;
    // Declared last, because members are initialized in this order: the thread uses all the others
    // as soon as it starts.
    std::thread watch;
};

template <class T>
using Held = std::unique_ptr<T, decltype(&g_object_unref)>;
template <class T>
Held<T> held(T* object) {
    // A null object is fine, as unique_ptr doesn't call its deleter then.
    return {object, g_object_unref};
}

}  // namespace

void setOwner(std::string_view owner) { ownerName = owner; }
// Calling it again forgets the secrets kept so far.
void keepInMemory() { memory.emplace(); }

std::optional<std::string> get(std::string_view key) {
    if (memory) {
        const auto found = memory->find(ownKey(key));
        return found == memory->end() ? std::nullopt : std::optional(found->second);
    }
    if (!hasRing()) return std::nullopt;
    Deadline deadline;
    const auto ring = held(secret_service_get_sync(SECRET_SERVICE_OPEN_SESSION, deadline.get(), nullptr));
    if (!ring) return std::nullopt;
    const std::unique_ptr<GHashTable, decltype(&g_hash_table_unref)> wanted(
        secret_attributes_build(schema(), "key", ownKey(key).c_str(), nullptr), g_hash_table_unref);
    // The flags don't ask for unlocking, so an item in a locked key ring comes without its secret,
    // and the result is empty.
    GList* const found = secret_service_search_sync(ring.get(), schema(), wanted.get(), SECRET_SEARCH_LOAD_SECRETS,
                                                    deadline.get(), nullptr);
    std::optional<std::string> secret;
    if (SecretValue* const value = found ? secret_item_get_secret(SECRET_ITEM(found->data)) : nullptr) {
        // Copies the text, which belongs to `value` and goes away with it.
        if (const char* const text = secret_value_get_text(value)) secret = text;
        secret_value_unref(value);
    }
    g_list_free_full(found, g_object_unref);
    return secret;
}

bool set(std::string_view key, std::string_view secret) {
    if (memory) {
        memory->insert_or_assign(ownKey(key), secret);
        return true;
    }
    if (!hasRing()) return false;
    Deadline deadline;
    const auto ring = held(secret_service_get_sync(SECRET_SERVICE_NONE, deadline.get(), nullptr));
    const auto collection =
        held(ring ? secret_collection_for_alias_sync(ring.get(), SECRET_COLLECTION_DEFAULT, SECRET_COLLECTION_NONE,
                                                     deadline.get(), nullptr)
                  : nullptr);
    // Storing into a locked collection would ask the player to unlock it, and wait for that.
    if (!collection || secret_collection_get_locked(collection.get())) return false;
    // The copy adds the final zero that the C function needs and a string_view may lack.
    return secret_password_store_sync(schema(), SECRET_COLLECTION_DEFAULT, "Pellory", std::string(secret).c_str(),
                                      deadline.get(), nullptr, "key", ownKey(key).c_str(), nullptr);
}

void erase(std::string_view key) {
    if (memory) {
        if (const auto found = memory->find(ownKey(key)); found != memory->end()) memory->erase(found);
        return;
    }
    if (!hasRing()) return;
    Deadline deadline;
    secret_password_clear_sync(schema(), deadline.get(), nullptr, "key", ownKey(key).c_str(), nullptr);
}

}  // namespace secrets
